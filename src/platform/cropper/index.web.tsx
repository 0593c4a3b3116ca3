import { useState } from 'react';
import ReactCrop, { type PercentCrop } from 'react-image-crop';
import type { LocalFile } from '../pickers';
import type { CropperProps } from './';

const whole: PercentCrop = { unit: '%', x: 0, y: 0, width: 100, height: 100 };

// Imported as a file, the package's style sheet would load with the first screen.
const styles = `
.ReactCrop { position: relative; display: inline-block; margin: 22px; touch-action: none; }
.ReactCrop img { display: block; max-width: 100%; max-height: 50vh; }
.ReactCrop__crop-mask { position: absolute; inset: 0; width: 100%; height: 100%; pointer-events: none; }
.ReactCrop__crop-selection { position: absolute; box-sizing: border-box; border: 2px solid #0071CE; cursor: move; }
.ReactCrop__drag-handle { position: absolute; width: 44px; height: 44px; margin: -22px; border-radius: 50%; cursor: pointer;
  background: radial-gradient(#0071CE 9px, #FFF 10px 12px, transparent 13px); }
.ReactCrop :is(.ord-nw, .ord-ne) { top: 0; }
.ReactCrop :is(.ord-sw, .ord-se) { bottom: 0; }
.ReactCrop :is(.ord-nw, .ord-sw) { left: 0; }
.ReactCrop :is(.ord-ne, .ord-se) { right: 0; }
.ReactCrop :is(.ord-n, .ord-e, .ord-s, .ord-w) { display: none; }
`;

const corner = (name: string) => `Usa las flechas para mover la esquina ${name}`;
const ariaLabels = {
  ...ReactCrop.defaultProps.ariaLabels,
  cropArea: 'Usa las flechas para mover el recorte',
  nwDragHandle: corner('superior izquierda'),
  neDragHandle: corner('superior derecha'),
  swDragHandle: corner('inferior izquierda'),
  seDragHandle: corner('inferior derecha'),
};

const cut = async (picture: HTMLImageElement, crop: PercentCrop, image: LocalFile): Promise<LocalFile> => {
  // Encoding it again would only blur it.
  if ((crop.width > 99.9 && crop.height > 99.9) || !crop.width || !crop.height) return image;
  const { naturalWidth: width, naturalHeight: height } = picture;
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round((width * crop.width) / 100));
  canvas.height = Math.max(1, Math.round((height * crop.height) / 100));
  canvas
    .getContext('2d')!
    .drawImage(picture, -Math.round((width * crop.x) / 100), -Math.round((height * crop.y) / 100));
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, image.type, 0.9));
  if (!blob) throw new Error('The image is too large for a canvas');
  // A type that the browser can't write comes out as a PNG.
  const name = blob.type === image.type ? image.name : image.name.replace(/(\.\w+)?$/, '.png');
  return { uri: URL.createObjectURL(blob), name, type: blob.type, size: blob.size };
};

export function Cropper({ image, onDone, onError, frame }: CropperProps) {
  const [picture, setPicture] = useState<HTMLImageElement>();
  const [crop, setCrop] = useState(whole);
  const [cutting, setCutting] = useState(false);
  const fail = () => onError('unreadable');
  const confirm = () => {
    if (!picture || cutting) return;
    setCutting(true);
    cut(picture, crop, image).then(onDone, fail);
  };
  return frame(
    <ReactCrop
      crop={crop}
      onChange={(_, next) => setCrop(next)}
      ariaLabels={ariaLabels}
      minWidth={24}
      minHeight={24}
      keepSelection
    >
      <style>{styles}</style>
      <img src={image.uri} alt="Tu orden" onLoad={({ currentTarget }) => setPicture(currentTarget)} onError={fail} />
    </ReactCrop>,
    confirm,
  );
}

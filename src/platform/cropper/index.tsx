import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import ImageCropPicker from 'react-native-image-crop-picker';
import type { LocalFile } from '../pickers';

export type CropperProps = {
  image: LocalFile;
  /** Called once: with the cropped image, or with null when the patient has cancelled. */
  onDone: (cropped: LocalFile | null) => void;
  /** In place of `onDone`, when the image can't be read. */
  onError: () => void;
  /** Where the device has no cropper of its own: puts the editor in a dialog whose button calls `confirm`. */
  frame: (editor: ReactNode, confirm: () => void) => ReactNode;
};

/** Lets the patient cut out any rectangle of an image, for as long as it is mounted. */
export function Cropper({ image, onDone, onError }: CropperProps): ReactNode {
  const open = useEffectEvent((uri: string) =>
    ImageCropPicker.openCropper({
      path: uri,
      mediaType: 'photo',
      freeStyleCropEnabled: true,
      // Unless told a size, iOS shrinks the crop to 200 pixels. Android keeps it as it is.
      ...(Platform.OS === 'ios' && { width: 1700, height: 2400 }),
      cropperToolbarTitle: 'Recortar imagen',
      cropperChooseText: 'Aceptar',
      cropperCancelText: 'Cancelar',
    }).then(
      ({ path, mime, size }) =>
        onDone({
          uri: path.startsWith('/') ? `file://${path}` : path,
          name: path.slice(path.lastIndexOf('/') + 1),
          type: mime,
          size,
        }),
      (error: { code?: string }) => (error.code === 'E_PICKER_CANCELLED' ? onDone(null) : onError()),
    ),
  );
  useEffect(() => {
    const timer = setTimeout(() => open(image.uri), 200); // iOS presents nothing while the picker is still closing
    return () => clearTimeout(timer);
  }, [image.uri]);
  return null;
}

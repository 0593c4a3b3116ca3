import { Cropper, type CropperProps } from '@/platform/cropper';
import { CardButton } from '@/ui/buttons/CardButton';
import { Dialog } from '@/ui/dialogs/Dialog';
import { Row } from '@/ui/frames/Row';
import { isAcceptedImage } from '../attachments';

type Props = {
  image: CropperProps['image'];
  /** Null when the patient has cancelled. */
  onDone: CropperProps['onDone'];
  /** The image is too large, of another type, or can't be read. */
  onUnsupported: () => void;
};

export function CropDialog({ image, onDone, onUnsupported }: Props) {
  const cancel = () => onDone(null);
  return (
    <Cropper
      image={image}
      onDone={(cropped) => (!cropped || isAcceptedImage(cropped) ? onDone(cropped) : onUnsupported())}
      onError={onUnsupported}
      frame={(editor, confirm) => (
        <Dialog
          isVisible
          list
          title="Recortar imagen"
          onBack={cancel}
          buttons={
            <Row gap={16}>
              <CardButton kind="secondary" text="Cancelar" onPress={cancel} />
              <CardButton text="Aceptar" onPress={confirm} />
            </Row>
          }
        >
          {editor}
        </Dialog>
      )}
    />
  );
}

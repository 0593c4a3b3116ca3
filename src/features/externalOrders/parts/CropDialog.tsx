import { useEffect, useState } from 'react';
import { Cropper, type CropperProps } from '@/platform/cropper';
import { biometricLock } from '@/session/biometricLock';
import { CardButton } from '@/ui/buttons/CardButton';
import { Dialog } from '@/ui/dialogs/Dialog';
import { Row } from '@/ui/frames/Row';
import { isAcceptedImage, permissionsDenied, unsupportedFile } from '../attachments';

type Props = {
  image: CropperProps['image'];
  /** Null when the patient has cancelled. */
  onDone: CropperProps['onDone'];
  /** The image is too large, of another type, or can't be cropped. */
  onRefused: (message: string) => void;
};

export function CropDialog({ image, onDone, onRefused }: Props) {
  // On Android the return from the library brings up the lock.
  const [unlocked, setUnlocked] = useState(!biometricLock.covered);
  useEffect(() => {
    biometricLock.whenUncovered().then(() => setUnlocked(true));
  }, []);
  if (!unlocked) return null;

  const cancel = () => onDone(null);
  return (
    <Cropper
      image={image}
      onDone={(cropped) => (!cropped || isAcceptedImage(cropped) ? onDone(cropped) : onRefused(unsupportedFile))}
      onError={(reason) => onRefused(reason === 'denied' ? permissionsDenied : unsupportedFile)}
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

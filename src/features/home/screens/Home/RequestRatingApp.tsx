import { useEffect, useEffectEvent, useState } from 'react';
import { renderErrorCatch } from '@/core/log';
import { review } from '@/platform/review';
import { biometricLock } from '@/session/biometricLock';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';

/** Asks the store for its rating dialog. What the user does there is of no concern to the app. */
export default function RequestRatingApp({ onClose }: { onClose: () => void }) {
  const [unavailable, setUnavailable] = useState(false);
  const ask = useEffectEvent(async () => {
    await biometricLock.whenUncovered();
    if (!(await review.isAvailable().catch(() => false))) return setUnavailable(true);
    await review.request().catch((error) => renderErrorCatch('Home', 'requestReview', error));
    onClose();
  });
  useEffect(() => {
    ask();
  }, []);
  return (
    <ModalHalboWarning
      isVisible={unavailable}
      title="Halbo"
      subtitle="La función de calificación no está disponible en este dispositivo."
      buttonName2="Aceptar"
      onButton2Click={onClose}
    />
  );
}

import { useState } from 'react';
import { errorMessage } from '@/core/answer';
import { TaskStatus } from '@/session/TaskStatus';
import { useTask } from '@/session/useTask';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { acceptWarning, ChargedBeforeError, isKnownServerError, UnknownChargeError } from './charge';
import { goHome } from './handOver';
import { ChargeWarning } from './parts/ChargeWarning';

type Notice = {
  title?: string | null;
  message?: string | null;
  icon?: 'error' | 'info';
  button?: string;
  /** Runs when the first button has closed the dialog. */
  onPress?: () => void;
  /** A second button, which only closes it. */
  cancel?: string;
};

const unknownCharge = (serverMessage: string): Notice => ({
  icon: 'info',
  title: 'No pudimos confirmar tu pago',
  message: serverMessage
    ? `${serverMessage}\n\nEs posible que el cobro sí se haya realizado. Antes de pagar otra vez, mira en la app si tu pago ya aparece.`
    : 'No recibimos respuesta, y es posible que el cobro sí se haya realizado. Revisa tu conexión a internet y, antes de pagar otra vez, mira en la app si tu pago ya aparece.',
  button: 'Ir al inicio',
  onPress: goHome,
  cancel: 'Seguir aquí',
});

export type PaymentTask = ReturnType<typeof usePaymentTask>;

/**
 * `useTask` for the screens that take money, with their dialogs: render `status`. With `leavesOnServerError` the checkout
 * ends when the backend itself says what went wrong.
 */
export function usePaymentTask({ leavesOnServerError = false } = {}) {
  const task = useTask();
  const [notice, notify] = useState<Notice | null>(null);
  const [missing, setMissing] = useState<string[]>([]);
  /** A way to pay that waits for the patient's answer to the warning. */
  const [stopped, setStopped] = useState<{ by: ChargedBeforeError; work: () => Promise<unknown> } | null>(null);

  const run = (work: () => Promise<unknown>) =>
    task.run(() =>
      work().catch((error: unknown) => {
        if (error instanceof ChargedBeforeError) return setStopped({ by: error, work });
        if (error instanceof UnknownChargeError) return notify(unknownCharge(error.message));
        if (leavesOnServerError && isKnownServerError(error))
          return notify({ message: errorMessage(error), onPress: goHome });
        throw error;
      }),
    );

  const payAnyway = () => {
    if (!stopped) return;
    setStopped(null);
    acceptWarning(stopped.by.bill);
    run(stopped.work);
  };

  const status = (
    <>
      <TaskStatus task={task} dialog={infoDialog} />
      <ChargeWarning warning={stopped?.by.charged} onGoOn={payAnyway} />
      <ModalActions
        type={notice?.icon ? 'infoIcon' : 'info'}
        isVisible={!!notice}
        typeIcon={notice?.icon}
        title={notice?.title}
        message={notice?.message}
        nameButtom={notice?.button}
        onPressFunction={() => {
          notify(null);
          notice?.onPress?.();
        }}
        hasCancelButton={!!notice?.cancel}
        nameButtomCancel={notice?.cancel}
        onPressFunctionCancel={() => notify(null)}
      />
      <ModalActions
        type="RequiredInputError"
        isVisible={missing.length > 0}
        messageError={missing.map((message) => ({ message }))}
        onPressFunction={() => setMissing([])}
        setIsModalVisible={() => setMissing([])}
      />
    </>
  );

  return {
    run,
    status,
    busy: task.busy,
    /** Whether the patient has a dialog to answer first. */
    waiting: !!notice || !!stopped || !!task.error,
    notify,
    /** Tells that the gateway has refused a card, a code or a payment. */
    refuse: (title: string | null, message?: string | null, onPress?: () => void) =>
      notify({ icon: 'error', title: title || 'Pago rechazado', message, button: 'Entendido', onPress }),
    setMissing,
  };
}

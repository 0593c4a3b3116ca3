import { HalboConfirmation } from '@/ui/dialogs/HalboConfirmation';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { ModalMoreOptions } from './ModalMoreOptions';
import { ModalPreviousPreparation } from './ModalPreviousPreparation';
import type { AppointmentActions, OpenDialog } from './useAppointmentActions';

type Props = { dialog: OpenDialog; actions: AppointmentActions; onClose: () => void };

export default function AppointmentDialog({ dialog, actions, onClose }: Props) {
  switch (dialog.kind) {
    case 'options':
      return <ModalMoreOptions appointment={dialog.appointment} actions={actions} />;
    case 'preparation':
      return <ModalPreviousPreparation previousPreparation={dialog.preparations} onClose={onClose} />;
    case 'delete':
      return (
        <HalboConfirmation
          isVisible
          title={dialog.title}
          subtitle={dialog.question}
          onCancel={onClose}
          onConfirm={dialog.confirm}
        />
      );
    case 'notice':
      return (
        <ModalHalboWarning
          isVisible
          title={dialog.title}
          subtitle={dialog.message}
          buttonName2={dialog.button}
          onButton2Click={onClose}
        />
      );
  }
}

import { TaskStatus } from '@/session/TaskStatus';
import { useSelector } from '@/store/hooks';
import type { RootState } from '@/store/root';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { keepsSomeHours } from '../heldTherapies';
import { othersStay } from '../texts';
import type { useLeaving } from './leaving';

/** Whoever changes the date of a therapy keeps it, though he gives up the rest. */
export const leavingMessage = (state: RootState) =>
  `Si regresas ahora perderás la información guardada hasta el momento.${keepsSomeHours(state) ? ` ${othersStay}` : ''}`;

export const LeaveQuestion = ({ leaving }: { leaving: ReturnType<typeof useLeaving> }) => (
  <>
    <TaskStatus task={leaving.task} />
    <ModalActions
      type="isGoBackImportant"
      isVisible={leaving.isLeaving}
      message={useSelector(leavingMessage)}
      onPressFunction1={leaving.stay}
      nameButtom2="Regresar de todos modos"
      onPressFunction2={leaving.goAnyway}
      onPressFunctionCancel={leaving.stay}
    />
  </>
);

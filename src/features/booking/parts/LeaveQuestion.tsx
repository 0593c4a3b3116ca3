import { TaskStatus } from '@/session/TaskStatus';
import { useSelector } from '@/store/hooks';
import type { RootState } from '@/store/root';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { keepsSomeHours } from '../heldTherapies';
import { allStay, othersStay } from '../texts';
import type { useLeaving } from './leaving';

const losesInformation = 'Si regresas ahora perderás la información guardada hasta el momento.';

/** Whoever changes the date of a therapy keeps it, though he gives up the rest. */
export const leavingMessage = (state: RootState) =>
  keepsSomeHours(state) ? `${losesInformation} ${othersStay}` : losesInformation;

export const LeaveQuestion = ({ leaving }: { leaving: ReturnType<typeof useLeaving> }) => (
  <>
    <TaskStatus task={leaving.task} />
    <ModalActions
      type="isGoBackImportant"
      isVisible={leaving.isLeaving}
      message={useSelector((state) => (leaving.keepsAll ? `${losesInformation} ${allStay}` : leavingMessage(state)))}
      onPressFunction1={leaving.stay}
      nameButtom2="Regresar de todos modos"
      onPressFunction2={leaving.goAnyway}
      onPressFunctionCancel={leaving.stay}
    />
  </>
);

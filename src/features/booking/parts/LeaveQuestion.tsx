import { TaskStatus } from '@/session/TaskStatus';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import type { useLeaving } from './leaving';

export const LeaveQuestion = ({ leaving }: { leaving: ReturnType<typeof useLeaving> }) => (
  <>
    <TaskStatus task={leaving.task} />
    <ModalActions
      type="isGoBackImportant"
      isVisible={leaving.isLeaving}
      onPressFunction1={leaving.stay}
      nameButtom2="Regresar de todos modos"
      onPressFunction2={leaving.goAnyway}
      onPressFunctionCancel={leaving.stay}
    />
  </>
);

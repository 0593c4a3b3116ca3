import { lazyDialog } from '@/session/lazyDialog';
import { TaskStatus } from '@/session/TaskStatus';
import type { AppointmentActions } from './useAppointmentActions';

const AppointmentDialog = lazyDialog(() => import('./AppointmentDialog'));

export const AppointmentDialogs = ({ actions }: { actions: AppointmentActions }) => (
  <>
    {actions.dialog && <AppointmentDialog dialog={actions.dialog} actions={actions} onClose={actions.close} />}
    <TaskStatus task={actions.task} />
  </>
);

import type { Answer } from '@/core/answer';
import type { FileDocumentData } from '@/features/appointments/data/records';
import type { OrderPage, TreatmentsByServicesParams } from '@/features/orders/data/records';
import { MyAppointmentsActions } from '../appointments/actions';
import { act, creator, effect, type Failure, failure, is, named, reducer, reset, types } from '../kit';
import { noError, notLoading } from '../shapes';

// The laboratory orders as they were listed before they had pages. The documents of an attention come here too: its
// actions are those of the appointments, and only their effect answers them.

type List = Answer<OrderPage | null>;

const { GetFileDocumentData, GetFileDocumentDataSuccess, GetFileDocumentDataError, ResetErrorMessage } =
  MyAppointmentsActions;
export const AppointmentslaboratoryActions = {
  ...types('myAppointments', {
    InitAppointmentLaboratory: is<object>('INIT_APPOINTMENT_LAB'),
    UpdateSelectedTabLab: is<{ selectedTab: string }>(),
    AppointmentLaboratoryPending: is<TreatmentsByServicesParams>('APPOINTMENT_PENDING_LAB'),
    AppointmentLaboratoryPendingSuccess: is<List>('APPOINTMENT_PENDING_LAB_SUCCESS'),
    AppointmentLaboratoryPendingError: is<Failure>('APPOINTMENT_PENDING_LAB_ERROR'),
    AppointmentLaboratoryRelease: is<TreatmentsByServicesParams>('APPOINTMENT_RELEASE_LAB'),
    AppointmentLaboratoryReleaseSuccess: is<List>('APPOINTMENT_RELEASE_LAB_SUCCESS'),
    AppointmentLaboratoryReleaseError: is<Failure>('APPOINTMENT_RELEASE_LAB_ERROR'),
    ResetAppointmentLaboratoryError: is<object>('APPOINTMENT_LAB_RESET_ERROR'),
  }),
  GetFileDocumentData,
  GetFileDocumentDataSuccess,
  GetFileDocumentDataError,
  ResetErrorMessage,
};
const T = AppointmentslaboratoryActions;

export {
  getFileDocumentData,
  getFileDocumentDataFailure,
  getFileDocumentDataSuccess,
  resetErrorMessage,
} from '../appointments/actions';
export const InitAppointmentLaboratory = () => act(T.InitAppointmentLaboratory, {});
export const updateSelectedTabLab = named(T.UpdateSelectedTabLab, 'selectedTab');
export const AppointmentLaboratoryPending = creator(T.AppointmentLaboratoryPending);
export const AppointmentLaboratoryPendingSuccess = creator(T.AppointmentLaboratoryPendingSuccess);
export const AppointmentLaboratoryPendingError = failure(T.AppointmentLaboratoryPendingError);
export const AppointmentLaboratoryRelease = creator(T.AppointmentLaboratoryRelease);
export const AppointmentLaboratoryReleaseSuccess = creator(T.AppointmentLaboratoryReleaseSuccess);
export const AppointmentLaboratoryReleaseError = failure(T.AppointmentLaboratoryReleaseError);
export const ResetAppointmentLaboratoryError = () => act(T.ResetAppointmentLaboratoryError, {});

export const initialAppointementLaboratoryState = {
  ...notLoading,
  appointmentPendingLaboratory: null as List | null,
  appointmentReleaseLaboratory: null as List | null,
  fileDocumentData: null as FileDocumentData[] | null,
};
export const AppointementLaboratoryReducer = reducer(
  initialAppointementLaboratoryState,
  T,
  { InitAppointmentLaboratory: reset, UpdateSelectedTabLab: {}, ResetAppointmentLaboratoryError: noError },
  {
    AppointmentLaboratoryPending: { data: 'appointmentPendingLaboratory', done: noError },
    AppointmentLaboratoryRelease: { data: 'appointmentReleaseLaboratory', done: noError },
    GetFileDocumentData: { data: 'fileDocumentData' },
  },
);

export const AppointementLaboratoryPendingEpic = effect(
  T.AppointmentLaboratoryPending,
  (args, { appointementLaboratoryService }) => appointementLaboratoryService.invokeAppointmentsPending(args),
  AppointmentLaboratoryPendingSuccess,
  AppointmentLaboratoryPendingError,
  { newest: true },
);
export const AppointementLaboratoryReleaseEpic = effect(
  T.AppointmentLaboratoryRelease,
  (args, { appointementLaboratoryService }) => appointementLaboratoryService.invokeAppointmentsRelease(args),
  AppointmentLaboratoryReleaseSuccess,
  AppointmentLaboratoryReleaseError,
  { newest: true },
);

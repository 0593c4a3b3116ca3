import type {
  AppointmentHistory,
  ChangeOfAppointmentModality,
  ConsultSessionDetails,
  FileDocumentData,
  UpcomingAppointment,
  ValidationConvention,
} from '@/features/appointments/data/records';
import type { DeliveryPreviousPreparation } from '@/features/delivery/data/records';
import { merge, reducer } from '../kit';
import { noError, notLoading, pending } from '../shapes';
import { upToDate, withUpdateNotice } from '../updateNotice';
import { type AppointmentsTab, MyAppointmentsActions } from './actions';

export const initialMyAppointmentsState = {
  ...notLoading,
  selectedTab: 'UPCOMING' as AppointmentsTab,
  successMessage: null as string | null,
  upcomingAppointments: [] as UpcomingAppointment[],
  myUpcomingAppointmentListForHome: [] as UpcomingAppointment[] | null,
  /** Null until the tab is first opened. */
  appointmentsHistory: null as AppointmentHistory[] | null,
  /** Null without a filter, 0 for one that gives only days. */
  idPacienteFiltrar: null as number | null,
  ...upToDate,
  upcomingAppointmentSelected: null as Partial<UpcomingAppointment> | null,
  appointmentHistorySelected: null as Partial<AppointmentHistory> | null,
  fileDocumentData: null as FileDocumentData[] | null,
  changeOfAppointmentModality: null as ChangeOfAppointmentModality | null,
  deliveryPreviousPreparation: null as DeliveryPreviousPreparation[] | null,
  validationConvention: null as ValidationConvention | null,
  consultSessionDetails: null as ConsultSessionDetails | null,
  pregnacyControlAnswer: null as string | boolean | null,
  changeAppointmentToVirtualError: null as string | null,
  consultSessionDetailsError: null as string | null,
  fileDocumentDataError: null as string | null,
  /** Which kind of order is being booked from the list of imaging and procedures. */
  typeCite: null as string | null,
};

const succeeded = { status: 'success', loading: false } as const;
const noMessage = { clear: { successMessage: null } };
const noPreparation = { deliveryPreviousPreparation: null };
const noDocuments = { fileDocumentData: null };
const noChange = { changeOfAppointmentModality: null };
const noDetails = { consultSessionDetails: null };

export const MyAppointmentsReducer = reducer(
  initialMyAppointmentsState,
  MyAppointmentsActions,
  {
    InitiateMyAppointments: (_, { currentActiveTab }) => ({
      ...initialMyAppointmentsState,
      selectedTab: currentActiveTab,
    }),
    UpdateSelectedTab: merge,
    UpdateIdPacienteFiltrar: merge,
    GetUpcomingAppointmentsSuccess: (_, appointments) => ({ ...succeeded, upcomingAppointments: appointments ?? [] }),
    GetUpcomingAppointmentsClear: { upcomingAppointments: [] },
    GetUpcomingAppointmentsForHome: { ...pending, successMessage: null },
    GetUpcomingAppointmentsSuccessForHome: (_, appointments) => ({
      ...succeeded,
      myUpcomingAppointmentListForHome: appointments,
    }),
    GetUpcomingAppointmentsErrorForHome: (_, { error }) => ({ status: 'error', loading: false, error }),
    SelectUpcomingAppointment: (_, appointment) => ({
      upcomingAppointmentSelected: appointment,
      appointmentHistorySelected: null,
    }),
    SelectAppointmentHistory: (_, appointment) => ({
      appointmentHistorySelected: appointment,
      upcomingAppointmentSelected: null,
    }),
    SetAppointmentsHistory: 'appointmentHistorySelected',
    DeleteAppointmentSuccess: (_, { message }) => ({ ...succeeded, successMessage: message }),
    ResetDeliveryPreviousPreparation: { ...noError, ...noPreparation },
    changeOfAppointmentModalityClear: { status: 'success', ...noChange },
    validationConventionClear: { status: 'success', validationConvention: null },
    UpdatePregnacyControlAnswer: (_, { answer }) => ({ pregnacyControlAnswer: answer }),
    SaveTypeAppointment: (_, typeCite) => ({ status: 'success', typeCite }),
    ResetErrorMessage: {
      ...noError,
      changeAppointmentToVirtualError: null,
      consultSessionDetailsError: null,
      fileDocumentDataError: null,
    },
    UpdateShowModalUpdateApp: (now, notice) => ({ ...succeeded, ...withUpdateNotice(now, notice) }),
    // the agreement is checked without words for a failure
    PostValidationConventionError: { status: 'error', validationConvention: null },
  },
  {
    GetUpcomingAppointments: { clear: { successMessage: null, upcomingAppointments: [] } },
    GetAppointmentsHistory: { ...noMessage, data: 'appointmentsHistory', bySubject: 'appointmentsHistory' },
    DeleteAppointment: noMessage,
    GetDeliveryPreviousPreparation: {
      data: 'deliveryPreviousPreparation',
      clear: noPreparation,
      failed: noPreparation,
    },
    GetFileDocumentData: {
      data: 'fileDocumentData',
      error: 'fileDocumentDataError',
      clear: noDocuments,
      failed: noDocuments,
    },
    PostChangeOfAppointmentModality: {
      data: 'changeOfAppointmentModality',
      error: 'changeAppointmentToVirtualError',
      clear: noChange,
      failed: noChange,
    },
    GetConsultSessionDetails: {
      data: 'consultSessionDetails',
      error: 'consultSessionDetailsError',
      clear: noDetails,
      failed: noDetails,
    },
    PostValidationConvention: {
      data: 'validationConvention',
      busy: null,
      start: { status: 'pending', validationConvention: null, pregnacyControlAnswer: null },
    },
  },
);

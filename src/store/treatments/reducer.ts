import type {
  CompatibleTreatment,
  MyTreatment,
  MyTreatmentDetailsById,
  MyTreatmentDetailsByService,
  ServiceValuation,
  TreatmentDetails,
  TreatmentHeader,
} from '@/features/treatments/data/records';
import { reducer } from '../kit';
import { notLoading } from '../shapes';
import { upToDate, withUpdateNotice } from '../updateNotice';
import { emptyCompatibleTreatment, MyTreatmentsActions, type TreatmentsAnswer } from './actions';

export const initialMyTreatmentsState = {
  ...notLoading,
  /** From the start, so that the list's screen waits for the first answer. */
  loading: true,
  loadingHome: false,
  LoadingForCurrentTreatment: false,
  /** Whether the user may see the treatments of the patient who was asked for last. */
  isAdmin: false,
  myTreatmentsList: [] as MyTreatment[],
  myTreatmentsPendingList: [] as MyTreatment[],
  myTreatmentsPendingListForHome: [] as MyTreatmentDetailsByService[],
  myTreatmentsDoneList: [] as MyTreatment[],
  myTreatmentDetailsById: null as Partial<MyTreatmentDetailsById> | null,
  currentTreatmentId: 0,
  currentTreatmentDetails: null as TreatmentDetails | null,
  currentTreatmentSession: 0,
  serviceValuation: null as ServiceValuation | null,
  /** A line has been sent to be marked as done: the treatment has to be read again. */
  updateTreatment: false,
  /** Null: not asked for. A record without `codigoTratamiento`: there is none. */
  compatibleTreatment: null as Partial<CompatibleTreatment> | null,
  currentTreatmentHeader: null as TreatmentHeader | null,
  updatedServiceValuation: null as ServiceValuation | null,
  updatedServiceValuationError: null as string | null,
  /** The pending list has arrived. */
  flagTreatment: false,
  myTreatmentDetailsByIdFromNotifications: null as Partial<MyTreatmentDetailsById> | null,
  ...upToDate,
  isTreatmentNull: false,
};

const waiting = { start: { loading: true } };
const items = ({ data }: TreatmentsAnswer) => data?.items ?? [];
const allowed = ({ data }: TreatmentsAnswer) =>
  ({ status: 'success', isAdmin: data?.tienePermisoAdmin ?? true }) as const;
const noUpdatedValuation = { updatedServiceValuation: null, updatedServiceValuationError: null };

export const MyTreatmentsReducer = reducer(
  initialMyTreatmentsState,
  MyTreatmentsActions,
  {
    MyTreatmentsSuccess: (_, answer) => ({ ...allowed(answer), loading: false, myTreatmentsList: items(answer) }),
    MyTreatmentsPendingSuccess: (_, answer) => ({
      ...allowed(answer),
      loading: false,
      myTreatmentsPendingList: items(answer),
      flagTreatment: true,
    }),
    MyTreatmentsDoneSuccess: (_, answer) => ({ ...allowed(answer), myTreatmentsDoneList: items(answer) }),

    MyTreatmentsPendingForHome: { loadingHome: true },
    MyTreatmentsPendingSuccessForHome: (_, items) => ({
      myTreatmentsPendingListForHome: items,
      status: 'success',
      loadingHome: false,
    }),
    MyTreatmentsPendingErrorForHome: (_, { error }) => ({ status: 'error', error, loadingHome: false }),

    MyTreatmentCurrentHeader: (_, header) => ({ status: 'idle', currentTreatmentHeader: header }),
    MyTreatmentCurrentHeaderClear: { status: 'idle', currentTreatmentHeader: null },
    InitialTreatmentId: { status: 'idle', currentTreatmentId: 0 },
    CurrentTreatmentId: (_, codigoTratamiento) => ({ status: 'idle', currentTreatmentId: codigoTratamiento }),
    InitialTreatmentDetails: { status: 'idle', currentTreatmentDetails: null },
    CurrentTreatmentDetails: (_, line) => ({ status: 'success', currentTreatmentDetails: line }),
    MyTreatmentCurrentSessionInit: { status: 'success', currentTreatmentSession: 1 },
    MyTreatmentCurrentSession: (_, session) => ({ status: 'success', currentTreatmentSession: session }),
    MytreatmentUpdateInitial: { status: 'idle', updateTreatment: false },
    MytreatmentUpdateCurrent: (_, changed) => ({ status: 'idle', updateTreatment: changed }),
    MyTreatmentDetailsByIdFromNotifications: 'myTreatmentDetailsByIdFromNotifications',
    MyTreatmentSetNull: { status: 'idle', isTreatmentNull: true },

    MytreatmentcompatibleTreatmentSuccess: (_, treatment) => ({
      compatibleTreatment: treatment ?? emptyCompatibleTreatment,
      status: 'success',
      loading: false,
    }),
    MytreatmentCompatibleTreatmentClear: { compatibleTreatment: null },
    MytreatmentSetCompatibleTreatment: 'compatibleTreatment',

    PutMyTreatmentServiceValuationSuccess: (_, valuation) => ({
      ...noUpdatedValuation,
      updatedServiceValuation: valuation,
      serviceValuation: valuation,
      status: 'success',
    }),
    UpdateShowModalUpdateApp: (now, notice) => ({
      ...withUpdateNotice(now, notice),
      status: 'success',
      loading: false,
      isAdmin: true,
    }),
  },
  {
    MyTreatments: { ...waiting, bySubject: 'myTreatmentsList' },
    MyTreatmentsPending: { ...waiting, bySubject: 'myTreatmentsPendingList', failed: { flagTreatment: false } },
    MyTreatmentsDone: { start: {}, bySubject: 'myTreatmentsDoneList', busy: null },
    MyTreatmentDetailsById: {
      data: 'myTreatmentDetailsById',
      bySubject: 'myTreatmentDetailsById',
      busy: 'LoadingForCurrentTreatment',
      start: { LoadingForCurrentTreatment: true, isTreatmentNull: false },
      done: { isTreatmentNull: false },
      failed: { myTreatmentDetailsById: {}, isTreatmentNull: true },
    },
    MyTreatmentServiceValuation: {
      data: 'serviceValuation',
      start: { loading: true, serviceValuation: null, ...noUpdatedValuation },
    },
    MytreatmentcompatibleTreatment: waiting,
    PutMyTreatmentServiceValuation: {
      start: noUpdatedValuation,
      busy: null,
      error: 'updatedServiceValuationError',
      failed: { updatedServiceValuation: null },
    },
  },
);

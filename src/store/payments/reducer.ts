import type { Answer } from '@/core/answer';
import type { Value } from '@/core/query';
import type { Convention } from '@/features/booking/data/records';
import type { ExternalOrderRecord } from '@/features/externalOrders/data/records';
import type { OrderLine } from '@/features/orders/data/records';
import type {
  BillingData,
  BillingPerson,
  GatewayAnswer,
  LaboratoryOrder,
  NuveiCard,
  NuveiPayment,
  PatientExams,
  PreTransaction,
  ReserveType,
  SavedCard,
  SuccessData,
  VirtualTransaction,
  VirtualTransactionBody,
} from '@/features/payments/data/records';
import type { ChosenSlot } from '@/features/priority/data/records';
import type { BookableLine, LineAgreement, TreatmentDetails } from '@/features/treatments/data/records';

import type { SelectedPatient } from '../family/actions';
import { merge, reducer } from '../kit';
import type { ActionStatus } from '../shapes';
import { type DataBilling, type DataPacient, PaymentActions } from './actions';

type Text = string | null;

/** No full card number and no security code ever stands here. */
export const initialPaymentState = {
  payParams: null as Record<string, Value> | null,
  paramsBilling: null as VirtualTransactionBody | null,
  dataTransaction: null as VirtualTransaction | null,
  codeTransaction: null as number | null,
  dataPay: null as BillingPerson | null,
  price: null as Text,
  family: null as SelectedPatient | null,
  codigoPreTransaccion: null as number | null,
  typeReserve: 'C' as ReserveType,
  isOnline: 'N',
  isAnticipada: false,
  dataBilling: null as DataBilling | null,
  dataPacient: null as DataPacient | null,
  tarjet: null as SavedCard[] | null,
  reservationCode: null as number | null,
  reservationCodes: [] as number[],
  /** What waits for a one-time code: a new card, or a payment. */
  card: null as NuveiCard | NuveiPayment | null,
  successData: null as SuccessData | null,
  processUrl: null as Text,
  detailsOrders: null as PatientExams[] | LaboratoryOrder | null,
  isExternalOrder: false,
  nombrePaciente: '',
  treatmentSelect: null as OrderLine | TreatmentDetails | null,
  convention: null as Partial<Convention> | LineAgreement | '',
  /** "S" for a reservation that stands only if it is paid now. */
  isPayImportant: null as Text,
  idCita: null as number | null,
  estaPagada: 'N',
  detallesTratamiento: null as BookableLine | null,
  detallesProcedimiento: null as BookableLine | null,
  dataExamenes: null as ExternalOrderRecord | null,
  horarySelect: null as ChosenSlot | null,
  status: 'idle' as ActionStatus,
  loading: false,
  preTransactionPayload: null as Answer<PreTransaction | null> | null,
  preTransactionError: null as Text,
  billingData: null as BillingData | null,
  billingDataError: null as Text,
  virtualTransactionData: null as VirtualTransaction | null,
  virtualTransactionError: null as Text,
  nuveiPaymentPayload: null as Answer<NuveiPayment | null> | null,
  nuveiPaymentError: null as Text,
  successKushkiPaymentMessage: null as Text,
  kushkiPaymentError: null as Text,
  cardsData: null as SavedCard[] | null,
  cardsDataError: null as Text,
  verifyCardPayload: null as Answer<GatewayAnswer | null> | null,
  verifyCardError: null as Text,
  successRegisterCardMessage: null as Text,
  registerCardError: null as Text,
};

const noCodeAsked = {
  verifyCardPayload: null,
  verifyCardError: null,
  cardsData: null,
  cardsDataError: null,
  nuveiPaymentPayload: null,
  nuveiPaymentError: null,
};
const success = { status: 'success', loading: false } as const;

export const PaymentReducer = reducer(
  initialPaymentState,
  PaymentActions,
  {
    SavePayParams: 'payParams',
    SaveDataTransaction: merge,
    SavePrice: 'price',
    SaveCard: 'card',
    SaveDataPay: 'dataPay',
    // or leaving this checkout would give back the reservation of the last one
    SaveDataPatient: (_, context) => ({ ...context, isPayImportant: 'N' }),
    SaveDataLab: merge,
    SaveDataCard: (_, context) => ({ ...context, cardsData: null, cardsDataError: null }),
    SaveSuccessData: 'successData',
    SaveLink: 'processUrl',
    SaveIsExternalOrder: merge,
    SaveDetailsOrders: 'detailsOrders',
    SaveTreatment: merge,
    SaveDataBilling: merge,
    SaveCodigoReserva: 'reservationCode',
    SaveSelectFamiliar: 'family',
    SaveConventionOnly: 'convention',
    SaveIdCita: 'idCita',
    SaveEstaPagada: 'estaPagada',
    SaveTratamiento: 'detallesTratamiento',
    SaveProcedimiento: 'detallesProcedimiento',
    SaveHorary: 'horarySelect',
    SaveReservationCodes: 'reservationCodes',
    InitiatePaymentFlow: {
      ...noCodeAsked,
      status: 'pending',
      loading: false,
      preTransactionPayload: null,
      preTransactionError: null,
      billingData: null,
      billingDataError: null,
      virtualTransactionData: null,
      virtualTransactionError: null,
      kushkiPaymentError: null,
      registerCardError: null,
    },
    ResetPaymentErrors: { preTransactionError: null },
    InitiateOTPFlow: noCodeAsked,
    PostRegisterKushkiPaymentSuccess: (_, { message }) => ({
      ...success,
      successKushkiPaymentMessage: message,
      kushkiPaymentError: null,
    }),
    PostRegisterCardSuccess: (_, { message }) => ({
      ...success,
      successRegisterCardMessage: message,
      registerCardError: null,
    }),
  },
  {
    GetBillingData: { data: 'billingData', error: 'billingDataError', done: { billingDataError: null }, fresh: true },
    PostCreatePreTransaction: {
      data: 'preTransactionPayload',
      error: 'preTransactionError',
      done: { preTransactionError: null },
      fresh: true,
      busy: null,
    },
    PostCreateVirtualTransaction: {
      data: 'virtualTransactionData',
      error: 'virtualTransactionError',
      done: { virtualTransactionError: null },
      fresh: true,
    },
    PostRegisterKushkiPayment: { error: 'kushkiPaymentError' },
    PostRegisterNuveiPayment: {
      data: 'nuveiPaymentPayload',
      error: 'nuveiPaymentError',
      done: { nuveiPaymentError: null },
      fresh: true,
    },
    GetCards: { data: 'cardsData', error: 'cardsDataError', done: { cardsDataError: null }, fresh: true },
    PostRegisterCard: { error: 'registerCardError' },
    PostVerifyCard: {
      data: 'verifyCardPayload',
      error: 'verifyCardError',
      done: { verifyCardError: null },
      fresh: true,
    },
  },
);

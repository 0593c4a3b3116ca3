import type { Answer } from '@/core/answer';
import type { Value } from '@/core/query';
import type { Convention } from '@/features/booking/data/records';
import type { ExternalOrderRecord } from '@/features/externalOrders/data/records';
import type { OrderLine } from '@/features/orders/data/records';
import type {
  BillingData,
  BillingParams,
  BillingPerson,
  GatewayAnswer,
  KushkiPaymentBody,
  LaboratoryOrder,
  NuveiCard,
  NuveiPayment,
  NuveiPaymentBody,
  PatientExams,
  PreTransaction,
  PreTransactionBody,
  PreTransactionParams,
  ReserveType,
  SavedCard,
  SuccessData,
  TransactionParams,
  VerifyCardBody,
  VirtualTransaction,
  VirtualTransactionBody,
} from '@/features/payments/data/records';
import type { ChosenSlot } from '@/features/priority/data/records';
import type { BookableLine, LineAgreement, TreatmentDetails } from '@/features/treatments/data/records';

import type { SelectedPatient } from '../family/actions';
import { act, creator, type Failure, failure, is, named, types } from '../kit';

/** The payer, as he stands on the invoice. */
export type DataBilling = {
  name: string;
  email: string;
  ci: string;
  documentType: number | string;
  numeroIdentificacion: string;
};
/** The person the purchase is for, as far as its seller knows him. */
export type DataPacient = {
  numeroIdentificacion?: string | null;
  tipoIdentificacion?: number | string | null;
  numeroPaciente?: number | string | null;
  nombre?: string | null;
  nombrePaciente?: string | null;
};
type Code = number | null;

// What the sellers hand over to the checkout, and its screens to each other.
export const PaymentActions = types('familyGroup', {
  SavePayParams: is<Record<string, Value> | null>(),
  SaveDataTransaction: is<{
    paramsBilling: VirtualTransactionBody | null;
    dataTransaction: VirtualTransaction | null;
    codeTransaction: Code;
  }>(),
  SavePrice: is<string | null>(),
  SaveCard: is<NuveiCard | NuveiPayment | null>(),
  SaveDataPay: is<BillingPerson | null>(),
  SaveDataPatient: is<{ family: SelectedPatient | null; codigoPreTransaccion: Code; typeReserve: ReserveType }>(),
  SaveDataLab: is<{ dataExamenes: ExternalOrderRecord | null; codigoPreTransaccion: Code }>(),
  SaveDataCard: is<{
    price: string | null;
    dataBilling: DataBilling | null;
    dataPacient: DataPacient | null;
    codigoPreTransaccion: Code;
    tarjet: SavedCard[] | null;
    typeReserve: ReserveType;
    isOnline: string;
    dataPay: BillingPerson | null;
    paramsBilling: VirtualTransactionBody | null;
    reservationCode: Code;
    isAnticipada: boolean;
  }>(),
  SaveSuccessData: is<SuccessData | null>(),
  SaveLink: is<string | null>(),
  SaveIsExternalOrder: is<{ isExternalOrder: boolean; nombrePaciente: string }>(),
  SaveDetailsOrders: is<PatientExams[] | LaboratoryOrder | null>(),
  SaveTreatment: is<{ treatmentSelect: OrderLine | TreatmentDetails | null; convention: LineAgreement }>(),
  SaveDataBilling: is<{
    dataBilling: DataBilling | null;
    dataPacient: DataPacient | null;
    reservationCode: Code;
    isPayImportant: string | null;
    codigoPreTransaccion: Code;
    typeReserve: ReserveType;
    isOnline: string;
  }>(),
  SaveCodigoReserva: is<Code>(),
  SaveSelectFamiliar: is<SelectedPatient | null>(),
  SaveConventionOnly: is<Partial<Convention> | '' | null>(),
  SaveIdCita: is<Code>(),
  SaveEstaPagada: is<string>(),
  SaveTratamiento: is<BookableLine | null>(),
  SaveProcedimiento: is<BookableLine | null>(),
  SaveHorary: is<ChosenSlot | null>(),
  SaveReservationCodes: is<number[]>(),

  InitiatePaymentFlow: is<null>(),
  ResetPaymentErrors: is<null>(),
  InitiateOTPFlow: is<null>(),

  GetBillingData: is<BillingParams>(),
  GetBillingDataSuccess: is<BillingData | null>(),
  GetBillingDataError: is<Failure>(),
  PostCreatePreTransaction: is<{ params: PreTransactionParams; body: PreTransactionBody }>(
    'POST_CREATE_PRETRANSACTION',
  ),
  PostCreatePreTransactionSuccess: is<Answer<PreTransaction | null>>('POST_CREATE_PRETRANSACTION_SUCCESS'),
  PostCreatePreTransactionError: is<Failure>('POST_CREATE_PRETRANSACTION_ERROR'),
  PostCreateVirtualTransaction: is<{ params: TransactionParams; body: VirtualTransactionBody }>(),
  PostCreateVirtualTransactionSuccess: is<VirtualTransaction | null>(),
  PostCreateVirtualTransactionError: is<Failure>(),
  PostRegisterKushkiPayment: is<{ params: TransactionParams; body: KushkiPaymentBody }>(),
  PostRegisterKushkiPaymentSuccess: is<{ message: string }>(),
  PostRegisterKushkiPaymentError: is<Failure>(),
  PostRegisterNuveiPayment: is<{ params: TransactionParams; body: NuveiPaymentBody }>(),
  PostRegisterNuveiPaymentSuccess: is<Answer<NuveiPayment | null>>(),
  PostRegisterNuveiPaymentError: is<Failure>(),
  GetCards: is<{ virusu: string }>(),
  GetCardsSuccess: is<SavedCard[] | null>(),
  GetCardsError: is<Failure>(),
  PostRegisterCard: is<NuveiCard>(),
  PostRegisterCardSuccess: is<{ message: string }>(),
  PostRegisterCardError: is<Failure>(),
  DeleteCard: is<{ codigoTarjetaSuscrita: number }>(),
  DeleteCardSuccess: is<{ message: string }>(),
  DeleteCardError: is<Failure>(),
  PostVerifyCard: is<VerifyCardBody>(),
  PostVerifyCardSuccess: is<Answer<GatewayAnswer | null>>(),
  PostVerifyCardError: is<Failure>(),
});
const T = PaymentActions;

export const SavePayParams = creator(T.SavePayParams);
export const saveDataTransaction = named(T.SaveDataTransaction, 'paramsBilling', 'dataTransaction', 'codeTransaction');
export const savePrice = creator(T.SavePrice);
export const saveDataPay = creator(T.SaveDataPay);
export const saveDataPatient = named(T.SaveDataPatient, 'family', 'codigoPreTransaccion', 'typeReserve');
export const saveDataCard = named(
  T.SaveDataCard,
  'price',
  'dataBilling',
  'dataPacient',
  'codigoPreTransaccion',
  'tarjet',
  'typeReserve',
  'isOnline',
  'dataPay',
  'paramsBilling',
  'reservationCode',
  'isAnticipada',
);
export const saveCard = creator(T.SaveCard);
export const saveConventionOnly = creator(T.SaveConventionOnly);
export const saveSuccessData = creator(T.SaveSuccessData);
export const saveDataLab = named(T.SaveDataLab, 'dataExamenes', 'codigoPreTransaccion');
export const saveLink = creator(T.SaveLink);
export const saveIsExternalOrder = named(T.SaveIsExternalOrder, 'isExternalOrder', 'nombrePaciente');
export const saveDetailsOrders = creator(T.SaveDetailsOrders);
export const saveCodigoReserva = creator(T.SaveCodigoReserva);
export const saveTreatment = named(T.SaveTreatment, 'treatmentSelect', 'convention');
export const saveHorary = creator(T.SaveHorary);
export const saveDataBilling = named(
  T.SaveDataBilling,
  'dataBilling',
  'dataPacient',
  'reservationCode',
  'isPayImportant',
  'codigoPreTransaccion',
  'typeReserve',
  'isOnline',
);
export const saveSelectFamiliar = creator(T.SaveSelectFamiliar);
export const saveIdCita = creator(T.SaveIdCita);
export const saveTratamiento = creator(T.SaveTratamiento);
export const saveProcedimiento = creator(T.SaveProcedimiento);
export const saveEstaPagada = creator(T.SaveEstaPagada);
export const saveReservationCodes = creator(T.SaveReservationCodes);

export const initiatePaymentFlow = () => act(T.InitiatePaymentFlow, null);
export const resetPaymentErrors = () => act(T.ResetPaymentErrors, null);
export const initiateOTPFlow = () => act(T.InitiateOTPFlow, null);

export const getBillingData = creator(T.GetBillingData);
export const getBillingDataSuccess = creator(T.GetBillingDataSuccess);
export const getBillingDataFailure = failure(T.GetBillingDataError);
export const postCreatePreTransaction = named(T.PostCreatePreTransaction, 'params', 'body');
export const postCreatePreTransactionSuccess = creator(T.PostCreatePreTransactionSuccess);
export const postCreatePreTransactionFailure = failure(T.PostCreatePreTransactionError);
export const postCreateVirtualTransaction = named(T.PostCreateVirtualTransaction, 'params', 'body');
export const postCreateVirtualTransactionSuccess = creator(T.PostCreateVirtualTransactionSuccess);
export const postCreateVirtualTransactionFailure = failure(T.PostCreateVirtualTransactionError);
export const postRegisterNuveiPayment = named(T.PostRegisterNuveiPayment, 'params', 'body');
export const postRegisterNuveiPaymentSuccess = creator(T.PostRegisterNuveiPaymentSuccess);
export const postRegisterNuveiPaymentFailure = failure(T.PostRegisterNuveiPaymentError);
export const postRegisterKushkiPayment = named(T.PostRegisterKushkiPayment, 'params', 'body');
export const postRegisterKushkiPaymentSuccess = named(T.PostRegisterKushkiPaymentSuccess, 'message');
export const postRegisterKushkiPaymentFailure = failure(T.PostRegisterKushkiPaymentError);
export const getCards = named(T.GetCards, 'virusu');
export const getCardsSuccess = creator(T.GetCardsSuccess);
export const getCardsFailure = failure(T.GetCardsError);
export const postVerifyCard = creator(T.PostVerifyCard);
export const postVerifyCardSuccess = creator(T.PostVerifyCardSuccess);
export const postVerifyCardFailure = failure(T.PostVerifyCardError);
export const postRegisterCard = creator(T.PostRegisterCard);
export const postRegisterCardSuccess = named(T.PostRegisterCardSuccess, 'message');
export const postRegisterCardFailure = failure(T.PostRegisterCardError);
export const deleteCard = named(T.DeleteCard, 'codigoTarjetaSuscrita');
export const deleteCardSuccess = named(T.DeleteCardSuccess, 'message');
export const deleteCardFailure = failure(T.DeleteCardError);

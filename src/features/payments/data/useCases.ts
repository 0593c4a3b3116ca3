import type { Answer } from '@/core/answer';
import type {
  BillingData,
  BillingParams,
  GatewayAnswer,
  NuveiPayment,
  PreTransaction,
  SavedCard,
  VerifyCardBody,
  VirtualTransaction,
} from './records';

type Values = Record<string, unknown>;

export interface PaymentUseCase {
  invokeGetBillingData(params: BillingParams): Promise<Answer<BillingData | null>>;
  invokePostCreatePreTransaction(params: Values, body: object): Promise<Answer<PreTransaction | null>>;
  invokePostCreateVirtualTransaction(params: Values, body: object): Promise<Answer<VirtualTransaction | null>>;
  invokePostRegisterNuveiPayment(params: Values, body: object): Promise<Answer<NuveiPayment | null>>;
  invokePostRegisterKushkiPayment(params: Values, body: object): Promise<Answer>;
  invokeGetCards(virusu: string): Promise<Answer<SavedCard[] | null>>;
  invokePostVerifyCard(body: VerifyCardBody): Promise<Answer<GatewayAnswer | null>>;
  invokePostRegisterCard(body: object): Promise<Answer>;
  invokeDeleteCard(codigoTarjetaSuscrita: number): Promise<Answer>;
}

import { del, get, post } from '@/core/endpoint';
import { once } from '@/core/once';
import {
  DtoToGetBillingDataPayload,
  DtoToGetCardsPayload,
  DtoToOutcome,
  DtoToPostCreatePreTransactionPayload,
  DtoToPostCreateVirtualTransactionPayload,
  DtoToPostRegisterNuveiPaymentPayload,
  DtoToPostVerifyCardPayload,
  type KushkiPaymentBody,
  type NuveiPaymentBody,
  type PreTransactionBody,
  type PreTransactionParams,
  type TransactionParams,
  type VirtualTransactionBody,
} from './records';

const channel = false;

export const PaymentRepository = {
  getBillingData$: get(
    'facturacion/consultar_datos_factura',
    'idPreTransaccion virusu codigoTipoIdentificacion numeroIdentificacion',
    DtoToGetBillingDataPayload,
    { omitMissing: true },
  ),
  postCreatePreTransaction$: post(
    'facturacion/crear_pretransaccion',
    'plataforma version aplicaNuevoControl',
    DtoToPostCreatePreTransactionPayload,
    { channel: 'first', omitMissing: true },
  ),
  postCreateVirtualTransaction$: post(
    'facturacion/crear_transaccion_virtual',
    'idPreTransaccion',
    DtoToPostCreateVirtualTransactionPayload,
    { channel },
  ),
  postRegisterNuveiPayment$: post(
    'facturacion/registrar_pago_nuvei',
    'idPreTransaccion',
    DtoToPostRegisterNuveiPaymentPayload,
    { channel },
  ),
  postRegisterKushkiPayment$: post('facturacion/registrar_pago_kushki', 'idPreTransaccion', DtoToOutcome, { channel }),
  getCards$: get('facturacion/tarjetas', 'virusu', DtoToGetCardsPayload),
  postVerifyCard$: post('facturacion/tarjetas/verificacion', '', DtoToPostVerifyCardPayload, { channel }),
  postRegisterCard$: post('facturacion/tarjetas', '', DtoToOutcome, { channel }),
  deleteCard$: del('facturacion/tarjetas', 'codigoTarjetaSuscrita', DtoToOutcome),
};

export class PaymentUseCase {
  invokeGetBillingData = PaymentRepository.getBillingData$;
  invokePostCreatePreTransaction = (params: PreTransactionParams, body: PreTransactionBody) =>
    PaymentRepository.postCreatePreTransaction$(body, params);
  invokePostCreateVirtualTransaction = (params: TransactionParams, body: VirtualTransactionBody) =>
    PaymentRepository.postCreateVirtualTransaction$(body, params);
  invokePostRegisterNuveiPayment = (params: TransactionParams, body: NuveiPaymentBody) =>
    PaymentRepository.postRegisterNuveiPayment$(body, params);
  invokePostRegisterKushkiPayment = (params: TransactionParams, body: KushkiPaymentBody) =>
    PaymentRepository.postRegisterKushkiPayment$(body, params);
  invokeGetCards = (virusu: string) => PaymentRepository.getCards$({ virusu });
  invokePostVerifyCard = PaymentRepository.postVerifyCard$;
  invokePostRegisterCard = PaymentRepository.postRegisterCard$;
  invokeDeleteCard = (codigoTarjetaSuscrita: number) => PaymentRepository.deleteCard$({ codigoTarjetaSuscrita });
}

export const PaymentUseCaseSingleton = { getInstancePaymentUseCase: once(() => new PaymentUseCase()) };

export const services = { paymentService: PaymentUseCaseSingleton.getInstancePaymentUseCase };

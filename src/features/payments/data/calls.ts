import * as v from 'valibot';
import { deleteCite, setConfirmReserveCite } from '@/core/calls';
import { post } from '@/core/endpoint';
import { canalOrigen } from '@/core/http';
import { dataOfReply, lenientReader, optional } from '@/core/schema';
import {
  type KushkiPaymentBody,
  type LinkMode,
  type NuveiPaymentBody,
  PaymentLinkSchema,
  PostCreatePreTransactionDataSchema,
  PostCreateVirtualTransactionDataSchema,
  PostRegisterNuveiPaymentDataSchema,
  type PreTransactionBody,
  type TransactionParams,
  type VirtualTransactionBody,
} from './records';
import { PaymentRepository } from './useCases';

// Requests whose answers stay with the screen. Those that carry a security code never pass through the store.

const withChannel = (body: object) => ({ ...body, canalOrigenDigital: canalOrigen });

export const createPreTransactionBilling = post(
  'facturacion/crear_pretransaccion',
  'aplicaNuevoControl==true',
  lenientReader(optional(PostCreatePreTransactionDataSchema)),
  { device: true, toDto: (body: PreTransactionBody) => withChannel({ ...body, aplicaNuevoControl: true }) },
);
const postTransaction = post(
  'facturacion/crear_transaccion_virtual',
  'idPreTransaccion',
  lenientReader(optional(PostCreateVirtualTransactionDataSchema)),
  { channel: false },
);
const postNuveiPayment = post(
  'facturacion/registrar_pago_nuvei',
  'idPreTransaccion',
  lenientReader(optional(PostRegisterNuveiPaymentDataSchema)),
  { channel: false },
);

export const createTransactionBilling = (body: VirtualTransactionBody & TransactionParams) =>
  postTransaction(withChannel(body), body);
export const registrePayBilling = (idPreTransaccion: number, body: KushkiPaymentBody) =>
  PaymentRepository.postRegisterKushkiPayment$(withChannel(body), { idPreTransaccion });
export const registrePayBillingNuvei = (idPreTransaccion: number, body: NuveiPaymentBody) =>
  postNuveiPayment(withChannel(body), { idPreTransaccion });
export const deleteCardNew = (codigoTarjetaSuscrita: number) =>
  PaymentRepository.deleteCard$({ codigoTarjetaSuscrita });

export const getPaymentLink = async (
  idReserva: number | null,
  enviarLinkPago: LinkMode,
  codigoRastreo: string | number | null,
) =>
  dataOfReply(
    PaymentLinkSchema,
    await setConfirmReserveCite({ idReserva, enviarLinkPago, esNotificacion: 'N', codigoRastreo }),
  );
/** Gives the server's word that the hour is free again. */
export const releaseReservation = async (codigoReserva: number) => {
  const reply = await deleteCite(codigoReserva);
  dataOfReply(v.unknown(), reply);
  return reply.message;
};

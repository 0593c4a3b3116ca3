import * as v from 'valibot';
import { deleteCite, setConfirmReserveCite } from '@/core/calls';
import { post } from '@/core/endpoint';
import { canalOrigen } from '@/core/http';
import { dataOfReply } from '@/core/schema';
import {
  DtoToPostCreatePreTransactionPayload,
  type KushkiPaymentBody,
  type LinkMode,
  type NuveiPaymentBody,
  PaymentLinkSchema,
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
  DtoToPostCreatePreTransactionPayload,
  { device: true, toDto: (body: PreTransactionBody) => withChannel({ ...body, aplicaNuevoControl: true }) },
);
export const createTransactionBilling = (body: VirtualTransactionBody & TransactionParams) =>
  PaymentRepository.postCreateVirtualTransaction$(withChannel(body), body);
export const registrePayBilling = (idPreTransaccion: number, body: KushkiPaymentBody) =>
  PaymentRepository.postRegisterKushkiPayment$(withChannel(body), { idPreTransaccion });
export const registrePayBillingNuvei = (idPreTransaccion: number, body: NuveiPaymentBody) =>
  PaymentRepository.postRegisterNuveiPayment$(withChannel(body), { idPreTransaccion });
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

import * as v from 'valibot';
import { deleteCite, getDetailsReservationCite, getImagenDetailsCite, setConfirmReserveCite } from '@/core/calls';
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
  ReservationDetailSchema,
  ReservationPictureSchema,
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

type TrackingCode = string | number | null;

export const getPaymentLink = async (idReserva: number | null, enviarLinkPago: LinkMode, codigoRastreo: TrackingCode) =>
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
export const getReservationDetail = async (codigoReserva: number, codigoRastreo: TrackingCode) =>
  dataOfReply(ReservationDetailSchema, await getDetailsReservationCite({ codigoReserva, codigoRastreo }));
export const getReservationPicture = async (codigoReserva: number) =>
  dataOfReply(ReservationPictureSchema, await getImagenDetailsCite({ codigoReserva, tipoArchivo: 'JPG' }))?.imagen;

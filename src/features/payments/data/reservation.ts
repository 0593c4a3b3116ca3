import * as v from 'valibot';
import { getDetailsReservationCite, getImagenDetailsCite } from '@/core/calls';
import { dataOfReply, object, text } from '@/core/schema';

// A booked appointment, as its result screen shows it.

export const ReservationDetailSchema = object({
  mensajeInformacion1: text,
  mensajeInformacion2: text,
  esOnline: text,
  nombrePaciente: text,
  linkVideoConsulta: text,
  datosReserva: v.nullish(
    object({
      nombreEspecialidad: text,
      nombreProfesional: text,
      nombreSucursal: text,
      fecha: text,
      hora: text,
      /** Both end in "Z" but hold the network's local time. */
      fechaUtc: text,
      fechaFinUtc: text,
    }),
    null,
  ),
  datosUbicacion: v.nullish(object({ latitud: text, longitud: text }), null),
});
export type ReservationDetail = v.InferOutput<typeof ReservationDetailSchema>;
export const ReservationPictureSchema = v.nullish(object({ imagen: text }), null);

export const getReservationDetail = async (codigoReserva: number, codigoRastreo: string | number | null) =>
  dataOfReply(ReservationDetailSchema, await getDetailsReservationCite({ codigoReserva, codigoRastreo }));
export const getReservationPicture = async (codigoReserva: number) =>
  dataOfReply(ReservationPictureSchema, await getImagenDetailsCite({ codigoReserva, tipoArchivo: 'JPG' }))?.imagen;

import type * as v from 'valibot';
import { getDetailsReservationCite, getImagenDetailsCite } from '@/core/calls';
import { dataOfReply, object, record, text } from '@/core/schema';

// A booked appointment, as its result screen shows it.

export const ReservationDetailSchema = object({
  mensajeInformacion1: text,
  mensajeInformacion2: text,
  esOnline: text,
  nombrePaciente: text,
  linkVideoConsulta: text,
  datosReserva: record({
    nombreEspecialidad: text,
    nombreProfesional: text,
    nombreSucursal: text,
    fecha: text,
    hora: text,
    /** Both end in "Z" but hold the network's local time. */
    fechaUtc: text,
    fechaFinUtc: text,
  }),
  datosUbicacion: record({ latitud: text, longitud: text }),
});
export type ReservationDetail = v.InferOutput<typeof ReservationDetailSchema>;
export const ReservationPictureSchema = record({ imagen: text });

export const getReservationDetail = async (codigoReserva: number, codigoRastreo: string | number | null) =>
  dataOfReply(ReservationDetailSchema, await getDetailsReservationCite({ codigoReserva, codigoRastreo }));
export const getReservationPicture = async (codigoReserva: number) =>
  dataOfReply(ReservationPictureSchema, await getImagenDetailsCite({ codigoReserva, tipoArchivo: 'JPG' }))?.imagen;

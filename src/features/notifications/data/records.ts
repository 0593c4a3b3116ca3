import type * as v from 'valibot';
import {
  flag,
  lenientReader,
  letterFlag,
  list,
  neededText,
  number,
  OutcomeSchema,
  object,
  optional,
  reader,
  record,
  text,
  textIfSent,
} from '@/core/schema';

/** The appointment, order or package that an entry of the inbox is about. */
export const NotificationDataSchema = object({
  estadoReserva: text,
  permiteReserva: text,
  mensajeReserva: text,
  habilitado: text,
  esPagada: text,
  mensajePago: text,

  nombrePaciente: text,
  tipoIdentificacion: number,
  numeroIdentificacion: text,
  idPaciente: number,
  codigoEmpresa: number,
  codigoConvenio: textIfSent,
  nombreConvenio: text,
  permitePago: text,

  codigoReserva: number,
  esOnline: text,
  codigoEspecialidad: number,
  nombreEspecialidad: text,
  codigoPrestacion: number,
  codigoServicio: number,
  numeroOrden: number,
  lineaDetalleOrden: number,
  idCiudad: number,
  codigoSucursal: number,
  nombreSucursal: text,
  /** "mar 05, 2024" */
  fechaReserva: text,
  horaInicio: text,
  horaFin: text,
  nombreMedico: text,

  valor: number,
  valorCanalVirtual: number,
  porcentajeDescuento: number,
  mensajeDescuento: text,
  mensajeAlerta: text,

  secuenciaPaquetePaciente: number,
  nombrePaquete: text,
  urlImagen: text,
  esCaducada: letterFlag,
  fechaCaducidad: text,
});
export type NotificationData = Partial<v.InferOutput<typeof NotificationDataSchema>>;

export const InboxNotificationSchema = object({
  codigoNotificacion: neededText,
  /** "LEIDO" once it has been read. */
  estado: text,
  categoria: text,
  valorTiempo: text,
  mensajeNotificacion: text,
  numeroContactCenter: text,
  idReferencial: text,
  datosNotificacion: optional(NotificationDataSchema),
});
export type InboxNotification = v.InferOutput<typeof InboxNotificationSchema>;
export const DtoToInboxPayload = lenientReader(list(InboxNotificationSchema));

export const DtoToUnreadPayload = lenientReader(record({ cantidadNotificaciones: number }));

export const TreatmentPromotionSchema = object({
  aplicaPromocion: flag,
  /** The patient has no agreement. */
  esParticular: flag,
  /** Why the promotion doesn't apply. */
  mensajePromocion: text,
  codigoTratamiento: number,
  codigoEspecialidad: number,
  nombreEspecialidad: text,
  urlImagenEspecialidad: text,
  secuenciaAtenciones: number,
});
export type TreatmentPromotion = v.InferOutput<typeof TreatmentPromotionSchema>;
export const DtoToTreatmentPromotionPayload = lenientReader(TreatmentPromotionSchema);

/** The answer to a change, of which only the outcome counts. */
export const DtoToPayload = reader(OutcomeSchema);

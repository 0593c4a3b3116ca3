import type * as v from 'valibot';
import { anyCode, list, looseObject, neededNumber, neededText, newCode, number, object, text } from '@/core/schema';
import { ConventionSchema } from '@/features/booking/data/records';

const PricedExamsSchema = object({
  detalleExamenes: list(
    object({ nombreExamen: text, valorVenta: number, valorCubreEmpresa: number, iva: number, valorPaciente: number }),
  ),
});

export const ExternalOrderSchema = object({
  codigoSolicitud: neededNumber,
  nombrePaciente: text,
  /** "REV" in review, "REC" waiting for an adviser's call, "APR" approved; others are only shown. */
  codigoEstado: text,
  estadoSolicitud: text,
  dia: text,
  hora: text,
  aplicoDomicilio: text,
  permitePago: text,
  mensajePago: text,
  latitud: number,
  longitud: number,
  direccion: text,
  telefono: text,
  codigoZona: anyCode,
  codigoPreTransaccion: anyCode,
  // A payment takes the exams back whole.
  pacientes: list(object({ nombrePacienteOrden: text, examenes: list(looseObject({ nombreExamen: text })) })),
  detalleExamenes: list(PricedExamsSchema),
});
export type ExternalOrderRecord = v.InferOutput<typeof ExternalOrderSchema>;

export const CoverageSchema = object({ tieneCobertura: text, mensaje: text });

const SlotSchema = object({
  rangoAtencion: neededText,
  codigoProfesional: anyCode,
  codigoPlanificacion: anyCode,
  lineaDetalle: anyCode,
});
export type VisitSlot = v.InferOutput<typeof SlotSchema>;
export const AvailabilitySchema = list(object({ horario: list(SlotSchema) }));

export const ReservationSchema = object({ codigoReserva: newCode });

const AgreementSchema = object({
  ...ConventionSchema.entries,
  nombreConvenio: text,
  aplicaVerificacionConvenio: text,
  codigoEmpresa: number,
});
export type OrderAgreement = v.InferOutput<typeof AgreementSchema>;
export const AgreementsSchema = list(AgreementSchema);

export const GeocodingSchema = object({
  status: neededText,
  results: list(object({ geometry: object({ location: object({ lat: neededNumber, lng: neededNumber }) }) })),
});

/** The registration of an order. Its parts are sent in the order of the record. */
export type ExternalOrderFields = {
  tipoIdentificacionPaciente: number;
  identificacionPaciente: string;
  nombrePaciente: string;
  direccion: string;
  mail: string;
  telefono: string;
  referencia: string;
  codigoCiudad: number | string;
  latitud: number;
  longitud: number;
  esDomicilio: boolean;
  codigoConvenio: number | string;
  codigoEmpresaConvenio: number;
  origenInvocacion: 'APP_EXTERNA';
};

/** Whose orders are listed. */
export type OrderPatient = {
  tipoIdentificacion: string | number;
  numeroIdentificacion: string;
  numeroPaciente: string | number;
  nombrePaciente: string | null;
  nombre: string | null;
};

/** An approved order on its way to a visit at home. */
export type VisitParams = {
  paramsUserSQL: {
    latitud: number | null;
    longitud: number | null;
    direccionPrincipal: string | null;
    numeroContacto: string | null;
    codigoSolicitud: number;
  };
  dataLaboratory: ExternalOrderRecord;
  codeZone: ExternalOrderRecord['codigoZona'];
  dataPacient: OrderPatient;
};
/** `dateSelected` is written "2026-01-31". */
export type ChosenVisit = VisitParams & { horary: string; dateSelected: string; dataDisponibilidad: VisitSlot };

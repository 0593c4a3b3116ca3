import * as v from 'valibot';
import {
  envelope,
  flag,
  list,
  neededFlag,
  neededNumber,
  neededText,
  number,
  OutcomeSchema,
  object,
  optional,
  reader,
  text,
  textIfSent,
  unchecked,
} from '@/core/schema';

const texts = <const Names extends [string, ...string[]]>(...names: Names) => v.entriesFromList(names, text);
const numbers = <const Names extends [string, ...string[]]>(...names: Names) => v.entriesFromList(names, number);

const patient = texts('numeroIdentificacion', 'tipoIdentificacion', 'nombrePaciente', 'numeroPaciente');
const time = texts('fecha', 'dia', 'horaInicio', 'horaFin', 'duracion');
const state = texts('estado', 'mensajeEstado', 'colorEstado', 'pagado', 'esPricing', 'mensajeInformacion');
const booking = texts('permiteReserva', 'mensajeBloqueoReserva', 'permiteCambiar', 'codigoTipoAtencion');
const kind = texts('esImagen', 'esVirtual', 'esTeleconsulta', 'secuenciaPaquetePaciente', 'nombrePaquete');

export const ExaminationSchema = object({ ...numbers('lineaDetalle', 'numeroOrden'), nombreExamen: text });
export const PatientLaboratorySchema = object({
  nombrePacienteOrden: neededText,
  numeroIdentificacion: neededText,
  tipoIdentificacion: neededNumber,
  examenes: list(ExaminationSchema),
});

/** An appointment, or a laboratory request at home when it has `codigoSolicitud`. Most of its codes are texts. */
export const UpcomingAppointmentSchema = object({
  /** The code of the reservation. */
  idCita: text,
  ...patient,
  ...time,
  ...state,
  ...booking,
  ...kind,
  ...texts('fechaReserva', 'cantidadIntervalosReserva', 'tipoAtencion', 'esProcedimientos', 'esTerapia'),
  ...texts('esEmbarazada', 'puntaje', 'nombreBotonCambiar', 'colorBotonCambiar'),
  // what, by whom and where
  ...texts('especialidad', 'idEspecialidad', 'medico', 'idMedico'),
  urlImagenTipoServicio: unchecked(text),
  ...texts('prestacion', 'idPrestacion', 'codigoPrestacion', 'codigoEmpresaPrestacion'),
  ...texts('codServicio', 'codigoServicio', 'sucursal', 'idSucursal', 'codigoSucursal', 'codigoEmpresa'),
  ...texts('idPais', 'idProvincia', 'idCiudad', 'codigoRegion'),
  // the order behind it
  ...texts('numeroOrden', 'lineaDetalleOrden', 'codigoEmpresaOrden', 'idOrdenAgendable'),
  cantidadDetalleOrden: number,
  // payment and agreement
  ...texts('estaPagada', 'permitePagoReserva', 'mensajePagoReserva', 'valorizaAutomatica'),
  ...texts('codigoConvenio', 'secuenciaAfiliado', 'aplicaVerificacionConvenio', 'idCliente'),
  ...numbers('secuenciaTransaccion', 'valorPagar', 'codigoCliente'),
  EsPlanStar: flag,
  /** The link of the video call. */
  idTeleconsulta: text,
  ...texts('numberTeleconsulta', 'plataformaOnline', 'cambioModalidad'),
  ...texts('aplicaCambioModalidad', 'habilitaCambioModalidad', 'mensajeValidacion1', 'mensajeValidacion2'),
  // laboratory at home
  ...texts('codigoSolicitud', 'esLabDomicilio', 'esOrdenExterna', 'permitePagoLab', 'mensajePagoLab'),
  codigoPreTransaccion: number,
  pacientes: list(PatientLaboratorySchema),
  // dental session
  esSesionOdonto: text,
  ...numbers('secuenciaPlanTto', 'numeroSesion', 'tiempoSesion'),
});
export type UpcomingAppointment = v.InferOutput<typeof UpcomingAppointmentSchema>;
export const UpcomingAppointmentsPayloadSchema = envelope(list(UpcomingAppointmentSchema));
export const DtoToUpcomingAppointmentsPayload = reader(UpcomingAppointmentsPayloadSchema);

export const ServiceAppointmentHistorySchema = object({
  ...numbers('codigoPrestacion', 'codigoServicio'),
  ...texts('idPrestacion', 'nombrePrestacion', 'nombreServicio'),
});

export const AppointmentHistorySchema = object({
  codigoReserva: number,
  /** Null when the doctor has left no record: there are no documents then, and no rating of him. */
  secuenciaAtencion: number,
  ...patient,
  ...time,
  ...state,
  ...booking,
  ...kind,
  ...texts('nombreSucursal', 'nombreEspecialidad', 'nombreProfesional', 'modalidad', 'urlEncuesta'),
  ...texts('usuarioGestionaCita', 'fechaGestionCita'),
  ...numbers('codigoEmpresa', 'codigoSucursal', 'codigoEspecialidad', 'codigoProfesional', 'puntaje'),
  ...numbers('idPais', 'idProvincia', 'idRegion', 'idCiudad'),
  ...numbers('numeroOrden', 'lineaDetalle', 'codigoEmpresaOrden'),
  codigoConvenio: textIfSent,
  prestaciones: list(ServiceAppointmentHistorySchema),
});
export type AppointmentHistory = v.InferOutput<typeof AppointmentHistorySchema>;
export const AppointmentsHistoryPayloadSchema = envelope(list(AppointmentHistorySchema));
export const DtoToAppointmentsHistoryPayload = reader(AppointmentsHistoryPayloadSchema);

export const DeleteAppointmentPayloadSchema = OutcomeSchema;
export const DtoToDeleteAppointmentPayload = reader(DeleteAppointmentPayloadSchema);

export const FileDocumentDataSchema = object({
  ...texts('tipoServicio', 'tipoCertificado', 'nombreDocumento'),
  ...numbers('numeroOrden', 'secuenciaReceta', 'numeroTransaccion'),
});
export type FileDocumentData = v.InferOutput<typeof FileDocumentDataSchema>;
export const FileDocumentsPayloadSchema = envelope(list(FileDocumentDataSchema));
export const DtoToFileDocumentsPayload = reader(FileDocumentsPayloadSchema);

export const ChangeOfAppointmentModalitySchema = object({
  ...texts('idTeleconsulta', 'urlTeleconsulta', 'plataformaTeleconsulta'),
  emailEnviado: flag,
});
export type ChangeOfAppointmentModality = v.InferOutput<typeof ChangeOfAppointmentModalitySchema>;
export const ChangeOfAppointmentModalityPayloadSchema = envelope(optional(ChangeOfAppointmentModalitySchema));
export const DtoToChangeOfAppointmentModalityPayload = reader(ChangeOfAppointmentModalityPayloadSchema);

export const ServiceDetailsSchema = object({
  ...texts('nombrePrestacion', 'estado', 'esPagado', 'tiempoPrestacion'),
  ...numbers('lineaDetalle', 'codigoPrestacion', 'codigoServicio', 'cantidad', 'numeroOrden', 'lineaDetalleOrden'),
});
export const ConsultSessionDetailsSchema = object({
  nombreServicio: unchecked(text),
  duracion: unchecked(text),
  ...texts('descripcion', 'tipoAtencion'),
  ...texts('habilitaBotonAgendar', 'mensajeBloqueoReserva', 'permiteAgendarSesion'),
  ...numbers('codigoEspecialidad', 'tiempoSesion'),
  detallesPrestacion: list(ServiceDetailsSchema),
});
export type ConsultSessionDetails = v.InferOutput<typeof ConsultSessionDetailsSchema>;
export const ConsultSessionDetailsPayloadSchema = envelope(optional(ConsultSessionDetailsSchema));
export const DtoToConsultSessionDetailsPayload = reader(ConsultSessionDetailsPayloadSchema);

export const ValidationConventionSchema = object({ requiereControlEmbarazo: neededFlag });
export type ValidationConvention = v.InferOutput<typeof ValidationConventionSchema>;
export const ValidationConventionPayloadSchema = envelope(ValidationConventionSchema);
export const DtoToValidationConventionPayload = reader(ValidationConventionPayloadSchema);

export type GetUpcomingAppointmentsParams = {
  canalOrigen?: string;
  codigoUsuario: string | null;
  tipoIdentificacion: number | null;
  numeroIdentificacion?: string | null;
  numeroPaciente: number;
  codigoEmpresa: number;
  desde: string;
  hasta: string;
  adicionaSolicitudes: string;
  soloUsuarioSesion: string | null;
  plataforma: string;
  version: string;
  aplicaNuevoControl: boolean;
  codigoRastreo: string | null;
};
export type GetAppointmentsHistoryParams = {
  canalOrigen?: string;
  tipoIdentificacion: number | null;
  numeroIdentificacion: string | null;
  fechaInicio: string;
  fechaFin: string;
  plataforma: string;
  version: string;
  codigoRastreo: string | null;
};
export type GetConsultSessionDetailsParams = {
  canalOrigen?: string;
  idPaciente: number | null;
  secuenciaPlanTto: number | null;
  numeroSesion: number | null;
  codigoReserva: number | null;
};
export type PostValidationConventionParams = {
  idCliente: string | number;
  codigoEspecialidad: string | number;
  codigoTipoAtencion: string;
  idPaciente: string | number;
};

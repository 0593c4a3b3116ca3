/** What the network has set for a patient: an appointment, or a laboratory request at home (it has `codigoSolicitud`). */
export type UpcomingAppointment = {
  idCita: string | null;
  codigoSolicitud: string | null;
  estaPagada: string | null;
  esImagen: string | null;
  esProcedimientos: string | null;
  esTerapia: string | null;
};
export type AppointmentHistory = {
  codigoReserva: number | null;
  secuenciaAtencion: number | null;
  urlEncuesta: string | null;
};
export type FileDocumentData = {
  tipoServicio: string | null;
  tipoCertificado: string | null;
  numeroOrden: number | null;
  secuenciaReceta: number | null;
  nombreDocumento: string | null;
  numeroTransaccion: number | null;
};
export type ChangeOfAppointmentModality = {
  idTeleconsulta: string | null;
  urlTeleconsulta: string | null;
  plataformaTeleconsulta: string | null;
  emailEnviado: boolean | null;
};
export type ConsultSessionDetails = { habilitaBotonAgendar: string | null; mensajeBloqueoReserva: string | null };
export type ValidationConvention = { requiereControlEmbarazo: boolean };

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

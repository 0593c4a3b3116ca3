export type Relative = {
  numeroPaciente: string | null;
  tipoIdentificacion: number;
  numeroIdentificacion: string;
  /** "S" for a patient whom the assistant may guide; all others book by the form. */
  aplicaFlujoIA?: string | null;
};
export type SuggestedAvailability = { idIntervalo: string | null; idMedico: string | null; idSucursal: number | null };
export type SuggestedAvailabilityParams = {
  codigoEmpresa: string;
  idPaciente: string | null;
  codigoEspecialidad: string | number | null;
  aplicaOnline: string;
  codigoServicio: string | number | null;
  codigoPrestacion: string | number | null;
  esPlanStar: string | boolean;
  codigoRastreo: string | null;
};

/** An admission at a centre for urgent care. */
export type KYUReservation = {
  codigoReserva: number | null;
  codigoIngreso: number | null;
  modulo: string | null;
  nombreEspecialidad: string | null;
  nombreSucursal: string | null;
  fechaAdmision: string | null;
  medico: string | null;
  paciente: string | null;
  estadoAdmision: string | null;
  latitud: string | null;
  longitud: string | null;
};

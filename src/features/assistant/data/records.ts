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

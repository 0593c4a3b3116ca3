/** Whose doctors are asked for: the user signed in. */
export type DoctorsUser = { identificacion: string };

export type DoctorProfile = {
  codigoProfesional: string | null;
  primerApellido: string | null;
  segundoApellido: string | null;
  primerNombre: string | null;
  segundoNombre: string | null;
  nombreEspecialidad: string | null;
  nombreSucursal: string | null;
  secuencia: string | null;
};
export type FavoriteDoctor = DoctorProfile & { codigoPrestacion: number | null; codigoServicio: number | null };
export type PostFavoriteDoctorBody = {
  codigoEspecialidad: string | null;
  codigoProfesional: string | null;
  nombreDoctor: string;
  nombreEspecialidad: string | null;
  secuenciaPersonal: string | null;
  imagen: string | null;
  codigoSucursal: string | null;
  codigoEmpresa: string | null;
  esOnline: string | null;
};
/** A specialty at one centre. */
export type SpecialtyProfile = {
  codigoEspecialidad: number;
  nombreEspecialidad: string;
  codigoEmpresa: number;
  esOnline: boolean;
  nombreSucursal: string;
  codigoSucursal: number | null;
};

/** An attention that the patient has not rated yet. */
export type PendingRating = {
  secuenciaCalificacion: number | null;
  fotoProfesional: string | null;
  nombreCompletoProfesional: string | null;
  nombreEspecialidad: string | null;
  nombreSucursal: string | null;
  fechaReserva: string | null;
  horaReserva: string | null;
};
export type DoctorRating = { observacion: string; puntaje: number; canalOrigen: string };

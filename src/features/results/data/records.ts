export type ResultExamsParams = {
  codigoUsuario: string;
  numeroIdentificacion: string;
  tipoIdentificacion: number;
  desde: string;
  hasta: string;
  tipoServicio: string;
};
export type Exam = { codigoOrdenApoyo: number | null; nombreServicio: string | null };
/** Without `tienePermisoAdmin` the user may not see this patient's results. */
export type DataForTypeExam = { tienePermisoAdmin: boolean; cantidadItems: number; items: Exam[] };

export type DetailExamParams = { numeroOrden: string | number | null; codigoOrdenApoyo: string | number | null };
export type DetailExam = {
  nombrePrestacion: string | null;
  urlVisorWeb: string | null;
  descripcion: string | null;
  escuestaRealizada: string | null;
  codigoOrdenApoyos: string | null;
};

export type MedicalRecordSpecialityParams = {
  codigoUsuario: string;
  tipoIdentificacion: number;
  numeroIdentificacion: string;
};
export type MedicalRecordSpeciality = { codigoEspecialidad: number; nombre: string; imagen: string; esOnline: string };
export type MedicalRecordDoctorsParams = {
  tipoIdentificacion: number;
  numeroIdentificacion: string;
  codigoEspecialidad: number;
  esOnline: string;
};
export type MedicalRecordDoctor = { codigoMedico: number; nombreMedico: string; codigoEspecialidad: number };
export type PostParamsSolicitude = {
  codigoUsuario: string;
  codigoTipoIdentificacion: number;
  numeroIdentificacion: string;
  motivo: string;
  fechaDesde: string;
  fechaHasta: string;
  tipoSolicitud: string | null;
  canalOrigen: string;
  doctores: { codigoMedico: number; codigoEspecialidad: number }[];
};

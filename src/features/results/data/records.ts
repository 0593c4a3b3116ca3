import * as v from 'valibot';
import { RequestError } from '@/core/answer';
import { envelope, list, neededFlag, neededNumber, neededText, number, object, reader, text } from '@/core/schema';

export type ResultExamsParams = {
  codigoUsuario: string;
  numeroIdentificacion: string;
  tipoIdentificacion: number;
  desde: string;
  hasta: string;
  /** "LAB" or "PROC,IMG". */
  tipoServicio: string;
};

export const ExamSchema = object({
  codigoOrdenApoyo: number,
  nombreServicio: text,
  nombreOrigenResultado: text,
  nombreSucursal: text,
  dia: text,
  /** "LAB", "PROC" or "IMG". */
  tipo: text,
  /** The page that shows the result's images, when it has any. */
  urlImagen: text,
});
export type Exam = v.InferOutput<typeof ExamSchema>;

export const DataForTypeExamSchema = object({
  /** False for a relative who hasn't let the user see her records. */
  tienePermisoAdmin: neededFlag,
  cantidadItems: neededNumber,
  items: v.array(ExamSchema),
});
export type DataForTypeExam = v.InferOutput<typeof DataForTypeExamSchema>;
export const DataForTypeExamPayloadSchema = envelope(DataForTypeExamSchema);
export const DtoToDataForTypeExamPayload = reader(DataForTypeExamPayloadSchema);

export type DetailExamParams = { numeroOrden: string | number | null; codigoOrdenApoyo: string | number | null };
export const DetailExamSchema = object({
  nombrePrestacion: text,
  urlVisorWeb: text,
  descripcion: text,
  escuestaRealizada: text,
  codigoOrdenApoyos: text,
});
export type DetailExam = v.InferOutput<typeof DetailExamSchema>;
export const DetailExamPayloadSchema = envelope(list(DetailExamSchema));
export const DtoToDetailExamPayload = reader(DetailExamPayloadSchema);

export type MedicalRecordSpecialityParams = {
  codigoUsuario: string;
  tipoIdentificacion: number;
  numeroIdentificacion: string;
};
const MedicalRecordSpecialitySchema = object({
  codigoEspecialidad: neededNumber,
  nombre: neededText,
  imagen: text,
  esOnline: neededText,
});
/** A specialty in which the patient has been attended. */
export type MedicalRecordSpeciality = v.InferOutput<typeof MedicalRecordSpecialitySchema>;
export const MedicalRecordSpecialityPayloadSchema = envelope(list(MedicalRecordSpecialitySchema));
export const DtoToMedicalRecordSpecialityPayload = reader(MedicalRecordSpecialityPayloadSchema);

export type MedicalRecordDoctorsParams = {
  tipoIdentificacion: number;
  numeroIdentificacion: string;
  codigoEspecialidad: number;
  esOnline: string;
};
const doctorSchema = object({ codigoEspecialidad: neededNumber, codigoMedico: neededNumber });
/** One of the doctors whose notes are asked for. */
export type DoctorSelect = v.InferOutput<typeof doctorSchema>;

const MedicalRecordDoctorSchema = object({
  ...doctorSchema.entries,
  nombreEspecialidad: neededText,
  imagen: text,
  primerNombre: neededText,
  primerApellido: neededText,
  segundoApellido: text,
});
export type MedicalRecordDoctor = v.InferOutput<typeof MedicalRecordDoctorSchema>;
export const MedicalRecordDoctorsPayloadSchema = envelope(list(MedicalRecordDoctorSchema));
export const DtoToMedicalRecordDoctorsPayload = reader(MedicalRecordDoctorsPayloadSchema);

export const PostParamsSolicitudeSchema = object({
  codigoUsuario: neededText,
  codigoTipoIdentificacion: neededNumber,
  numeroIdentificacion: neededText,
  motivo: neededText,
  fechaDesde: neededText,
  fechaHasta: neededText,
  tipoSolicitud: v.optional(text, ''),
  canalOrigen: neededText,
  doctores: v.array(doctorSchema),
});
export type PostParamsSolicitude = v.InferOutput<typeof PostParamsSolicitudeSchema>;

export const incompleteRequest = 'Por favor, verifica si todos los campos están completos.';

/** An incomplete request is not sent: a lenient server would confirm it. */
export const PostParamsSolicitudeToDto = (request: PostParamsSolicitude) => {
  const { success, output } = v.safeParse(PostParamsSolicitudeSchema, request);
  if (!success) throw new RequestError(incompleteRequest);
  return output;
};

export const MedicalRecordSolicitudePayloadSchema = envelope(text);
export const DtoToMedicalRecordSolicitudePayload = reader(MedicalRecordSolicitudePayloadSchema);

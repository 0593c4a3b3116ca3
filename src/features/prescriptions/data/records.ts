import type * as v from 'valibot';
import { envelope, list, number, object, reader, text } from '@/core/schema';

export type MedicalRecipeParams = { codigoReceta: string | number; secuenciaReceta: string | number };

export const DataRecipeSchema = object({
  denominacion: text,
  concentracion: text,
  formaFarmaceutica: text,
  cantidad: number,
  indicaciones: text,
});
export type Medicine = v.InferOutput<typeof DataRecipeSchema>;
export const MedicalRecipeSchema = envelope(list(DataRecipeSchema));
export const DtoToPMedicalRecipePayload = reader(MedicalRecipeSchema);

export const UpdateMedicalRecipeSchema = envelope(text);
export const DtoToUpdateMedicalRecipePayload = reader(UpdateMedicalRecipeSchema);

/** Lines that the patient has had done or bought elsewhere: orders of a service, or prescriptions. */
export type DetailTreatmentPerformed = {
  codigoTratamiento: number;
  lineaDetalleTratamiento: number;
  origenTransaccion: string | null;
  ordenes?: {
    codigoEmpresa: number;
    numeroOrden: number | null;
    lineaDetalle: number | null;
    fechaRealizado: string;
  }[];
  recetas?: { secuenciaReceta: number | null; esCompraExterna: boolean; fechaRealizado: string }[];
  usuario: number;
  fechaRealizado: string;
};

// Apart from the other records because the treatments' requests, which the home loads, need it.
import type * as v from 'valibot';
import { envelope, number, object, optional, reader, text } from '@/core/schema';

/** A treatment under way to which an appointment could belong; without `codigoTratamiento` there is none. */
export const CompatibletreatmentSchema = object({
  codigoTratamiento: number,
  codigoEspecialidad: number,
  lineaDetalleTratamiento: number,
  secuenciaAtenciones: number,
  totalTratamientoRealizados: number,
  totalTratamientoEnviados: number,
  porcentajeAvanceTratamiento: number,
  codigoEmpresaOrden: number,
  numeroOrden: number,
  lineaDetalleOrden: number,
  nombreEspecialidad: text,
  fechaTratamiento: text,
  esSeleccion: text,
  nombrePaciente: text,
  nombreMedico: text,
  nombreConvenio: text,
});
export type CompatibleTreatment = v.InferOutput<typeof CompatibletreatmentSchema>;
export const CompatibleTreatmentPayloadSchema = envelope(optional(CompatibletreatmentSchema));
export const DtoToComptaibleTreatmentPayload = reader(CompatibleTreatmentPayloadSchema);

import type { TreatmentHeader } from '../../data/records';

/**
 * A treatment's detail need not repeat what its list has said, and a count that it leaves out reads as 0. Its counts come
 * first all the same, because they move with a line that is marked as done.
 */
export const headerOf = (listed: TreatmentHeader | null, detail?: TreatmentHeader): TreatmentHeader | null => {
  if (!listed || !detail) return listed ?? detail ?? null;
  return {
    nombreEspecialidad: listed.nombreEspecialidad || detail.nombreEspecialidad,
    nombrePaciente: listed.nombrePaciente || detail.nombrePaciente,
    nombreMedico: listed.nombreMedico || detail.nombreMedico,
    fechaTratamiento: listed.fechaTratamiento || detail.fechaTratamiento,
    nombreConvenio: listed.nombreConvenio || detail.nombreConvenio,
    porcentajeAvanceTratamiento: detail.porcentajeAvanceTratamiento || listed.porcentajeAvanceTratamiento,
    totalTratamientoRealizados: detail.totalTratamientoRealizados || listed.totalTratamientoRealizados,
    totalTratamientoEnviados: detail.totalTratamientoEnviados || listed.totalTratamientoEnviados,
  };
};

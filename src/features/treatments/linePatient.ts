import type { BookableLine } from './data/records';

type Owner = { idPaciente?: number | null; nombrePaciente?: string | null };

/** A line need not name its patient: it is that of its treatment. */
export const withPatientOf = <Line extends BookableLine>(line: Line, treatment: Owner): Line =>
  Number(line.pacPacNumero)
    ? line
    : {
        ...line,
        pacPacNumero: treatment.idPaciente || null,
        nombrePaciente: line.nombrePaciente || treatment.nombrePaciente,
      };

/** Nor need a therapy: it is that of its group. */
export const withPatientOfGroup = (therapy: BookableLine, group: BookableLine): BookableLine => {
  const { numeroIdentificacion, tipoIdentificacion } = therapy.numeroIdentificacion ? therapy : group;
  const owner = { idPaciente: Number(group.pacPacNumero), nombrePaciente: group.nombrePaciente };
  return { ...withPatientOf(therapy, owner), numeroIdentificacion, tipoIdentificacion };
};

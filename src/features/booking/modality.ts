import type { Code, SpecialtyList } from './data/records';

/** The service under which a specialty is booked, virtually ("S") or in person ("N"); null when it isn't offered so. */
export const serviceOf = (specialty: SpecialtyList | null, online: string | null) =>
  specialty?.modalidadPrestacionAgenda[online === 'N' ? 'presencial' : 'online'] ?? null;

/** A specialty as an order, an appointment or an older list knows it. */
export type KnownSpecialty = Partial<
  Record<'codigoEspecialidad' | 'codigoServicio' | 'codigoPrestacion', Code> &
    Record<'nombreEspecialidad' | 'nombre' | 'imagen', string | null> &
    Record<'codigoTipoAtencion' | 'esOdonto' | 'requiereOrden', string | null>
>;

/** The same with all that is needed to book it in one modality. */
export const specialtyOf = (known: KnownSpecialty, online: boolean): SpecialtyList => {
  const codigoServicio = Number(known.codigoServicio);
  const codigoPrestacion = Number(known.codigoPrestacion);
  const service =
    codigoServicio && codigoPrestacion
      ? { codigoServicio, codigoPrestacion, nombreServicio: '', nombrePrestacion: '' }
      : null;
  return {
    codigoEspecialidad: known.codigoEspecialidad == null ? null : Number(known.codigoEspecialidad),
    nombreEspecialidad: known.nombreEspecialidad ?? known.nombre ?? '',
    imagen: known.imagen ?? '',
    codigoTipoAtencion: known.codigoTipoAtencion ?? '',
    esOdonto: known.esOdonto ?? 'N',
    requiereOrden: known.requiereOrden ?? 'N',
    modalidadPrestacionAgenda: { presencial: online ? null : service, online: online ? service : null },
  };
};

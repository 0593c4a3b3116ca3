import type { BookableLine, ServicesDetails } from '../../data/records';

export const stateOf = ({ estado }: ServicesDetails) => estado?.toUpperCase() ?? '';

const lineStates: Record<string, string> = { AGENDADA: 'AGENDADO', ATENDIDA: 'ATENDIDO' };

/** An expired therapy can still be booked. A state that is none of the four known counts as neither open nor taken. */
export const isOpen = (therapy: ServicesDetails) => ['DISPONIBLE', 'CADUCADO'].includes(stateOf(therapy));
export const isTaken = (therapy: ServicesDetails) => stateOf(therapy) in lineStates;

const identity = [
  'numeroOrden',
  'idOrden',
  'lineaDetalleOrden',
  'lineaDetalleTratamiento',
  'nombreDetalle',
] as const satisfies (keyof ServicesDetails)[];
/** Whatever has become of it since. */
export const isSameTherapy = (one: ServicesDetails, other: ServicesDetails) =>
  identity.every((field) => one[field] === other[field]);

/** A therapy as a line of its own, for its card and for a change of its date. */
export const asLine = (therapy: ServicesDetails): BookableLine => ({
  ...therapy,
  estado: lineStates[stateOf(therapy)] ?? therapy.estado,
  // Its record need not have this field; `esAgendable` still judges.
  habilitaBotonAgendar: therapy.habilitaBotonAgendar ?? 'S',
  idOrden: therapy.idOrden ?? therapy.numeroOrden,
  codigoEmpresa: therapy.codigoEmpresaOrden ?? therapy.codigoEmpresa,
});

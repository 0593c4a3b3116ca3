import type { PatientPackage, PatientPackageDetail } from './data/records';

// What can be done with the services of a bought package.

const bookedFromGroup = ['CONSULTA_MEDICA', 'TERAPIA_FISICA'];
const bookedFromItem = [...bookedFromGroup, 'IMAGENES', 'PROCEDIMIENTOS'];
const changeableStates = ['ING', 'CAM', 'CON'];
const withPreparation = ['LABORATORIO', 'IMAGENES', 'PROCEDIMIENTOS'];

/** The button of a group. With `books` it starts the booking of that item; without, it opens the group's items. */
export const groupButton = ({
  esAgendable,
  tipoAgenda,
  detalles,
}: PatientPackage): { text: string; books?: PatientPackageDetail } | null => {
  if (!detalles?.length) return null;
  const bookable =
    esAgendable && bookedFromGroup.includes(tipoAgenda ?? '') && detalles.some((item) => !item.detalleReserva);
  if (!bookable) return { text: 'Ver detalle' };
  return { text: 'Agendar', books: detalles.length === 1 ? detalles[0] : undefined };
};

export const itemButton = (
  { esAgendable, tipoAgenda }: PatientPackage,
  { estado, detalleReserva }: PatientPackageDetail,
) => {
  if (!bookedFromItem.includes(tipoAgenda ?? '')) return null;
  const state = estado.toUpperCase();
  if (!detalleReserva) return esAgendable && state === 'DISPONIBLE' ? 'Agendar' : null;
  const changeable =
    changeableStates.includes(detalleReserva.estadoReserva ?? '') && detalleReserva.habilitaBotonCambio === 'S';
  return state === 'AGENDADA' && changeable ? 'Cambiar fecha' : null;
};

export const offersPreparation = ({ tipoServicio, preparacionPrevia, detalles }: PatientPackage) =>
  withPreparation.includes(tipoServicio) &&
  !!preparacionPrevia?.length &&
  !!detalles?.some((item) => item.estado === 'Disponible');

export const preparationLine = (text: string) =>
  `• ${text.toLowerCase().replace(/^[a-z]/, (letter) => letter.toUpperCase())}`;

import { capitalizeFirstWord } from '@/core/texts';
import type { LineButton, LineRow, LineView } from '@/features/treatments/parts/LineCard';
import type { OrderLine, OrderTreatment } from './data/records';

// What the card of a line shows and offers. Nothing is worked out from dates: the servers say what has expired.

export const seeOrder = { text: 'Ver orden', action: 'document' } as const;
const information = { text: 'Información', filled: true, icon: 'Informacion' } as const;
const pay = { text: 'Pagar', action: 'pay', filled: true } as const;

/** Title, picture and purchase state of a pending line. */
export const pendingFrame = (line: OrderLine): Pick<LineView<never>, 'title' | 'picture' | 'status'> => ({
  title: capitalizeFirstWord(line.nombreServicio),
  picture: line.urlImagenTipoServicio,
  status: line.esPagada === 'S' ? { text: 'Comprado', tone: 'success' } : { text: 'Por comprar', tone: 'warning' },
});

const bookingRows = ({ nombreSucursal, nombrePaciente, detalleReserva }: OrderLine): LineRow[] => [
  { text: capitalizeFirstWord(nombreSucursal) },
  { text: `${detalleReserva?.fechaReserva ?? ''} `, value: detalleReserva?.horaReserva ?? '' },
  { text: `Dr(a) ${capitalizeFirstWord(detalleReserva?.nombreMedicoReserva)}` },
  { text: capitalizeFirstWord(nombrePaciente) },
];

const validityRows = ({ esCaducado, fechaCaducidad, tipoAgenda, cantidadRealizada }: OrderLine): LineRow[] => {
  if (!fechaCaducidad) return [];
  const validity: LineRow =
    esCaducado === 'S'
      ? { text: 'Orden expirada: ', value: fechaCaducidad, tone: 'danger' }
      : { text: 'Orden válida hasta: ', value: fechaCaducidad };
  if (tipoAgenda !== 'TERAPIA_FISICA_AGRUPADA') return [validity];
  return [validity, { text: 'Realizado: ', value: cantidadRealizada ?? '', tone: 'success' }];
};

const expiredRows = (line: OrderLine) => [
  ...validityRows(line),
  ...(line.estado === 'AGENDADO' ? bookingRows(line) : []),
];

const externalLink = ({ esExterna, esCaducado }: OrderLine) =>
  esExterna === 'S' && esCaducado !== 'S'
    ? ({ text: '¿Ya realizaste esta interconsulta?', action: 'askDone' } as const)
    : undefined;

export const completedView = (line: OrderLine): LineView<'document'> => ({
  ...pendingFrame(line),
  status: { text: 'Atendida', tone: 'success', check: true },
  rows: line.detalleReserva ? bookingRows(line) : [],
  buttons: [{ ...seeOrder, filled: line.verResultados === 'N' }],
});

export type BookableAction = 'document' | 'askDone' | 'book' | 'change' | 'pay';

const primaryColor = '#0071CE';

const bookableButtons = (line: OrderLine): LineButton<BookableAction>[] => {
  const { estado, esPagada, permitePago, detalleReserva } = line;
  if (line.esExterna === 'S') return [{ ...seeOrder, filled: true }];
  if (estado === 'PENDIENTE_AGENDAR') {
    if (line.habilitaBotonAgendar !== 'S') return [seeOrder];
    const look = line.esCaducado === 'S' ? information : { text: 'Agendar', filled: true };
    return [seeOrder, { ...look, action: 'book' }];
  }
  if (estado !== 'AGENDADO' || !detalleReserva) return [];

  const buttons: LineButton<BookableAction>[] = [];
  if (detalleReserva.habilitaBotonCambio === 'S') {
    const paidInPerson = esPagada === 'S' && line.modalidad !== 'ONLINE';
    const paidAtTheDesk = esPagada === 'N' && permitePago === 'N';
    if (paidInPerson || paidAtTheDesk) buttons.push(seeOrder);
    buttons.push({
      text: detalleReserva.nombreBotonCambiar ?? 'Cambiar fecha',
      action: 'change',
      filled: detalleReserva.colorBotonCambiar === primaryColor,
    });
  }
  if (esPagada === 'N' && permitePago === 'S') buttons.push(pay);
  return buttons;
};

const bookableRows = (line: OrderLine) => {
  if (line.esCaducado === 'S') return expiredRows(line);
  if (line.estado === 'PENDIENTE_AGENDAR') return validityRows(line);
  return line.detalleReserva ? bookingRows(line) : [];
};

/** A pending line of imaging, of a procedure or of therapy. */
export const bookableView = (line: OrderLine): LineView<BookableAction> => ({
  ...pendingFrame(line),
  rows: bookableRows(line),
  link: externalLink(line),
  buttons: bookableButtons(line),
});

export type LaboratoryAction = 'document' | 'askDone' | 'requestVisit' | 'explain' | 'pay';

const laboratoryButton = (line: OrderLine, { datosConvenio }: OrderTreatment): LineButton<LaboratoryAction> => {
  if (line.aplicaSolicitud === 'S') return { text: 'Solicitar', action: 'requestVisit', filled: true };
  if (line.esPagada !== 'S' && datosConvenio?.permitePagoLab === 'S') return pay;
  return { ...information, action: 'explain' };
};

export const laboratoryView = (line: OrderLine, treatment: OrderTreatment): LineView<LaboratoryAction> => ({
  ...pendingFrame(line),
  rows: line.esCaducado === 'S' ? expiredRows(line) : validityRows(line),
  link: externalLink(line),
  buttons: [seeOrder, laboratoryButton(line, treatment)],
});

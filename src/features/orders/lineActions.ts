import { Constant } from '@/core/settings';
import { capitalizeFirstWord } from '@/core/texts';
import { bookLine, payLine } from '@/features/treatments';
import { callPhone } from '@/ui/dialogs/callPhone';
import type { OrderLine, OrderTreatment } from './data/records';
import type { BookableAction } from './lineViews';
import type { OrderListSettings } from './parts/settings';
import type { LineTools, Message } from './parts/useLineTools';

export const openDocument = (line: OrderLine, tools: LineTools) => tools.openDocument(line);

/** Asks whether the line was done elsewhere, and marks it if so. */
export const askDone = (text: string) => (line: OrderLine, tools: LineTools) =>
  tools.show({
    title: capitalizeFirstWord(line.nombreServicio),
    text,
    confirmText: 'Sí lo hice',
    onConfirm: () => tools.markDone(line),
    dismissText: 'No lo he hecho',
  });

export const askConsultationDone = askDone('No contamos con esta especialidad.\n ¿Ya realizaste esta cita médica?');

const callToBook = ({ numeroContactCenter }: OrderLine) =>
  `Para agendar este procedimiento llama al ${numeroContactCenter || Constant.contactCentre}`;

export const contactMessage = (line: OrderLine, text = callToBook(line)): Message => ({
  title: 'Información',
  text,
  confirmText: 'Llamar',
  onConfirm: () => callPhone(line.numeroContactCenter),
  dismissText: 'Cerrar',
});

/** The buttons of lines that are booked. `serviceOf` names a line's service in its flow code. */
export const bookableActions = (
  serviceOf: (line: OrderLine) => string,
): OrderListSettings<BookableAction>['actions'] => {
  const handOver = (line: OrderLine, tools: LineTools, { datosConvenio }: OrderTreatment, change = false) => {
    // The selection of grouped therapies says by itself why they are blocked.
    if (line.permiteReserva !== 'S' && line.tipoAgenda !== 'TERAPIA_FISICA_AGRUPADA') {
      const text = datosConvenio?.mensajeBloqueoReserva || line.mensajeBloqueoReserva || callToBook(line);
      return tools.show({ title: 'Halbo', text, confirmText: 'Aceptar' });
    }
    const flow = `${change ? 'reagendar' : 'agenda'}/tratamiento/${serviceOf(line)}`;
    tools.run(() => bookLine(line, datosConvenio, { flow, change, fromOrders: true }));
  };

  return {
    document: openDocument,
    askDone: askConsultationDone,
    book: (line, tools, treatment) => {
      if (line.esAgendable !== 'S') return tools.show(contactMessage(line));
      if (line.esCaducado !== 'S') return handOver(line, tools, treatment);
      tools.show({
        title: 'Orden expirada',
        text: 'El tiempo de vigencia de la orden expiró, puedes agendar la cita sin cobertura',
        confirmText: 'Agendar',
        onConfirm: () => handOver(line, tools, treatment),
        dismissText: 'Salir',
      });
    },
    change: (line, tools, treatment) => handOver(line, tools, treatment, true),
    pay: (line, tools, { datosConvenio, idPaciente }) => tools.run(() => payLine(line, datosConvenio, idPaciente)),
  };
};

import { useState } from 'react';
import { RequestError } from '@/core/answer';
import { Constant } from '@/core/settings';
import { getPdfDocumentOrden } from '@/platform/documents';
import { links } from '@/platform/links';
import { TaskStatus } from '@/session/TaskStatus';
import { useDocument } from '@/session/useDocument';
import { useTask } from '@/session/useTask';
import { callPhone } from '@/ui/dialogs/callPhone';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { bookLine, openTherapies, payLine } from './bookLine';
import type { BookableLine, LineAgreement } from './data/records';
import { flowOf } from './lineViews';
import { ModalMessage, type ModalMessageProps } from './parts/ModalMessage';

type Message = Pick<ModalMessageProps, 'title' | 'message' | 'buttonText1' | 'buttonText2' | 'Icon'> & {
  /** What the first button does beside closing the message. */
  onAccept?: () => void;
  /** Only the second button closes it. */
  staysOpen?: boolean;
};

const noCallLink = 'No pudimos abrir la videollamada. Inténtalo de nuevo.';

/** What the buttons of a line that is booked as an appointment do. Render `status` once. */
export function useLineActions(agreement: LineAgreement, idPaciente?: number | null) {
  const task = useTask();
  const pdf = useDocument();
  const [message, show] = useState<Message | null>(null);

  const notify = (text: string | null | undefined, fallback: string) =>
    show({ title: 'Halbo', message: text || fallback, buttonText1: 'Aceptar' });

  const showBlocked = (line: BookableLine) =>
    notify(line.mensajeBloqueoReserva, 'Este servicio no se puede agendar en la app.');

  const getResultsPdf = (line: BookableLine, tipoServicio: 'ORDEN' | 'RECETA') => {
    const [secuenciaReceta, numeroOrden] = [line.secuenciaReceta ?? 0, line.idOrden ?? 0];
    const secuenciaAtencion = line.secuenciaAtencion ?? 0;
    // Prescriptions have no order number, and would all be saved under one name.
    const nameDoc = numeroOrden || secuenciaReceta;
    return pdf.open(() =>
      getPdfDocumentOrden({ secuenciaReceta, secuenciaAtencion, numeroOrden, tipoServicio, nameDoc }),
    );
  };

  const book = (line: BookableLine, change: boolean) => {
    // A blocked group still opens, to show its therapies; their screen gives the reason.
    if (line.permiteReserva === 'N' && line.tipoServicio !== 'TERAPIA_AGRUPADA') {
      return showBlocked(line);
    }
    task.run(() => bookLine(line, agreement, { flow: flowOf(line, change), change }));
  };

  const actions = {
    orderPdf: (line) => getResultsPdf(line, 'ORDEN'),
    prescriptionPdf: (line) => getResultsPdf(line, 'RECETA'),
    book: (line) => book(line, false),
    changeDate: (line) => book(line, true),
    therapies: (line) => openTherapies(line, agreement),
    bookExpired: (line) =>
      show({
        title: 'Orden expirada',
        message: 'El tiempo de vigencia de la orden expiró, puedes agendar la cita sin cobertura',
        buttonText1: 'Agendar',
        buttonText2: 'Salir',
        onAccept: () => book(line, false),
      }),
    pay: (line) =>
      line.permitePago === 'S'
        ? task.run(() => payLine(line, agreement, idPaciente))
        : notify(line.mensajeBloqueoPago, 'Este servicio no se puede pagar en la app.'),
    join: (line) =>
      task.run(() =>
        links.open(line.detalleReserva?.idTeleconsulta ?? '').catch(() => Promise.reject(new RequestError(noCallLink))),
      ),
    offerCall: (line) => {
      const number = line.numeroContactCenter || Constant.contactCentre;
      show({
        title: 'Información',
        message: line.mensaje || `Para agendar este servicio llama al ${number}`,
        buttonText1: 'Llamar',
        buttonText2: 'Cerrar',
        Icon: 'Phone',
        onAccept: () => callPhone(line.numeroContactCenter),
        staysOpen: line.tipoCard === 'ODONTOLOGIA',
      });
    },
  } satisfies Record<string, (line: BookableLine) => unknown>;

  const accept = () => {
    if (!message?.staysOpen) show(null);
    message?.onAccept?.();
  };
  const status = (
    <>
      <TaskStatus task={task} dialog={infoDialog} />
      {pdf.status}
      {message && <ModalMessage visible {...message} onButton1Press={accept} onButton2Press={() => show(null)} />}
    </>
  );
  return { actions, task, show, showBlocked, status };
}

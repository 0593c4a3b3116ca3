import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { CancelledError } from '@/core/answer';
import { loadCode } from '@/core/loadCode';
import { Constant } from '@/core/settings';
import type { DeliveryPreviousPreparation } from '@/features/delivery/data/records';
import type { KYUReservation } from '@/features/priority/data/records';
import { useTask } from '@/session/useTask';
import { deleteAppointment, getDeliveryPreviousPreparation } from '@/store/appointments/actions';
import { KYUDelete } from '@/store/priority/actions';
import { request } from '@/store/request';
import { showSuccessMessage } from '@/ui/dialogs/flash';
import { openPage } from '@/ui/dialogs/PolicyLink';
import type { UpcomingAppointment } from '../data/records';
import { isHomeVisit } from './cardContent';
import { isPerhapsPaid } from './charges';
import { trackingCode } from './queries';

export type OpenDialog =
  | { kind: 'options'; appointment: UpcomingAppointment }
  | { kind: 'delete'; title?: string; question: string; confirm: () => void }
  | { kind: 'preparation'; preparations: DeliveryPreviousPreparation[] }
  | { kind: 'notice'; title: string; button: string; message: string };

const homeNotice = { title: 'Información', button: 'Entiendo' };
const hosts = {
  home: { flow: 'reagenda/home', priceNotice: homeNotice, notice: homeNotice },
  list: {
    flow: 'reagenda/proximas_citas',
    priceNotice: { title: 'Halbo', button: 'Aceptar' },
    notice: { title: 'Información', button: 'Entendido' },
  },
};
const deletedText = 'Cita eliminada correctamente';
const perhapsPaid = 'Es posible que ya la hayas pagado: no pudimos confirmar tu pago.';

type Lists = {
  upcoming: { data: UpcomingAppointment[] | undefined; refetch: () => Promise<unknown> };
  priority: { data: KYUReservation[] | undefined; refetch: () => Promise<unknown> };
};

/** What the cards of the home and of "Próximas" do. Render `AppointmentDialogs` with it, and the lists that it returns. */
export function useAppointmentActions(host: keyof typeof hosts, { upcoming, priority }: Lists) {
  const navigation = useNavigation();
  const task = useTask();
  const [dialog, setDialog] = useState<OpenDialog | null>(null);
  // A cancelled reservation goes at once, also when the list can't be read again.
  const [deleted, setDeleted] = useState<number[]>([]);
  const close = () => setDialog(null);

  const remove = (code: number, send: () => Promise<string>, reload: () => Promise<unknown>) => {
    close();
    task.run(async () => {
      const message = await send().catch(async (error: unknown) => {
        // It may be gone all the same: the list shows how things stand before the patient can try again.
        if (!(error instanceof CancelledError)) await reload();
        throw error;
      });
      setDeleted((codes) => [...codes, code]);
      showSuccessMessage(message);
      reload();
    });
  };
  const askToDelete = (appointment: UpcomingAppointment) => {
    const { idCita } = appointment;
    const send = async () => {
      const { message } = await request(deleteAppointment(Number(idCita), trackingCode()));
      return (host === 'list' && message) || deletedText;
    };
    const confirm = () => remove(Number(idCita), send, upcoming.refetch);
    const question = '¿Estás seguro(a) de eliminar esta cita?';
    setDialog({
      kind: 'delete',
      question: isPerhapsPaid(appointment) ? `${question} ${perhapsPaid}` : question,
      confirm,
    });
  };
  const askToDeletePriority = ({ codigoReserva }: KYUReservation) => {
    const send = () => request(KYUDelete(String(codigoReserva))).then(() => 'La reserva ha sido eliminada');
    const confirm = () => remove(Number(codigoReserva), send, priority.refetch);
    setDialog({
      kind: 'delete',
      title: 'Eliminar cita',
      question: '¿ Estas seguro(a) de eliminar esta cita ?',
      confirm,
    });
  };

  const showPriceNotice = (message: string) => setDialog({ kind: 'notice', ...hosts[host].priceNotice, message });
  const viewSession = (appointment: UpcomingAppointment) => {
    close();
    navigation.navigate('OdontoAppointmentSession', { appointment });
  };
  const pay = (appointment: UpcomingAppointment) => {
    if (appointment.esSesionOdonto === 'S') return viewSession(appointment);
    if (!isHomeVisit(appointment) && appointment.permitePagoReserva !== 'S')
      return showPriceNotice(appointment.mensajePagoReserva || Constant.noPermissionPay);
    task.run(async () => (await loadPay()).payAppointment(appointment));
  };
  const changeDate = (appointment: UpcomingAppointment) => {
    close();
    task.run(async () => {
      const { startBookingFrom } = await loadBooking();
      await startBookingFrom({ kind: 'reschedule', appointment }, { flow: hosts[host].flow });
      navigation.navigate('AppointmentData');
    });
  };
  const changeToVirtual = (appointment: UpcomingAppointment) => {
    if (appointment.aplicaCambioModalidad !== 'S') {
      const message = appointment.mensajeValidacion1 || 'Esta cita no se puede cambiar a virtual.';
      return setDialog({ kind: 'notice', ...hosts[host].notice, message });
    }
    close();
    navigation.navigate('ChangeAppointmentModality', { appointment });
  };
  const preparation = ({ codigoSolicitud }: UpcomingAppointment) =>
    task.run(async () => {
      const found = codigoSolicitud && (await request(getDeliveryPreviousPreparation(Number(codigoSolicitud))));
      setDialog({ kind: 'preparation', preparations: found || [] });
    });

  return {
    appointments: upcoming.data?.filter(({ idCita }) => !deleted.includes(Number(idCita))),
    reservations: priority.data?.filter(({ codigoReserva }) => !deleted.includes(Number(codigoReserva))),
    task,
    dialog,
    close,
    options: (appointment: UpcomingAppointment) => setDialog({ kind: 'options', appointment }),
    join: ({ idTeleconsulta }: UpcomingAppointment) => openPage(idTeleconsulta ?? ''),
    pay,
    preparation,
    changeDate,
    changeToVirtual,
    viewSession,
    showPriceNotice,
    askToDelete,
    askToDeletePriority,
  };
}
export type AppointmentActions = ReturnType<typeof useAppointmentActions>;

// The home shows these cards at every start, and most starts neither pay nor book.
const loadPay = () => loadCode(import('./pay'));
const loadBooking = () => loadCode(import('@/features/booking'));

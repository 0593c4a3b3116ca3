import type { InboxNotification, NotificationData } from '../../data/records';

/** What a tap on a notification leads to. */
export type Step =
  | { to: 'treatments' | 'appointments' }
  | { to: 'booking' | 'payment' | 'package'; data: NotificationData }
  | { to: 'promotion'; idReferencial: string }
  | { to: 'call'; number: string | null }
  | { to: 'message'; text: string };

type Category = {
  title: string;
  button: string;
  step: (notification: InboxNotification) => Step | null;
  /** Only the look of the button: the tap does what `step` says. */
  greyed?: (data: NotificationData | null) => boolean;
};

const toBook = (data: NotificationData | null) => data?.estadoReserva === 'PENDIENTE_AGENDAR';

const categories: Record<string, Category> = {
  ORDEN_HC: { title: 'Revisa tus órdenes', button: 'Ver', step: () => ({ to: 'treatments' }) },
  CITA_CONTROL: {
    title: 'Cita control',
    button: 'Agendar cita',
    greyed: (data) => !toBook(data),
    step: ({ datosNotificacion: data }) => {
      if (!data || !toBook(data)) return null;
      return data.permiteReserva === 'N'
        ? { to: 'message', text: data.mensajeReserva || 'Esta cita no se puede agendar por ahora.' }
        : { to: 'booking', data };
    },
  },
  PROMOCION: {
    title: 'Promoción',
    button: 'Ver Promoción',
    step: ({ idReferencial }) => (idReferencial ? { to: 'promotion', idReferencial } : null),
  },
  LLAMAR_CCE: {
    title: 'Información importante',
    button: 'Llamar',
    step: ({ numeroContactCenter: number }) => ({ to: 'call', number }),
  },
  PROXIMA_CITA: { title: 'Agendaste una cita', button: 'Ver', step: () => ({ to: 'appointments' }) },
  REAGENDAR_CITA: { title: 'Recordatorio', button: 'Reagendar', step: () => ({ to: 'appointments' }) },
  PAQUETE_COMPRADO: {
    title: 'Compraste una promoción',
    button: 'Ver Promoción',
    step: ({ datosNotificacion: data }) => data && { to: 'package', data },
  },
  PENDIENTE_PAGO: {
    title: 'Pago pendiente',
    button: 'Pagar',
    greyed: (data) => !data?.esPagada || data.esPagada === 'S',
    step: ({ datosNotificacion: data }) => {
      if (data?.habilitado !== 'S') return null;
      return data.esPagada === 'S'
        ? { to: 'message', text: data.mensajePago || 'Esta cita ya está pagada.' }
        : { to: 'payment', data };
    },
  },
};
const unknown: Category = { title: 'Notificación', button: '', step: () => null };

export const categoryOf = ({ categoria }: InboxNotification) => categories[categoria ?? ''] ?? unknown;

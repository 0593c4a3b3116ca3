import type { DrawingName } from '@/ui/drawings/Drawing';

export type FixedMessage = {
  kind: 'fixed';
  title: string;
  /** The part between asterisks stands out. */
  text: string;
  picture: DrawingName;
  /** A message that asks for something has "Salir" too; without it the only button is "Entendido". */
  action?: { text: string; opens?: 'MyTreatmentsScreen' | 'Meeting' | 'MyAppointments' };
};
export type ConfiguredMessage = { kind: 'configured'; screen: number; confirmsTurn?: boolean };
export type InAppMessage = FixedMessage | ConfiguredMessage | { kind: 'promotion' } | { kind: 'rating' };

const fixed = (title: string, text: string, picture: DrawingName, action?: FixedMessage['action']): FixedMessage => ({
  kind: 'fixed',
  title,
  text,
  picture,
  action,
});
const followUp = (text: string) =>
  fixed('Agenda tu cita de control', text, 'NotificacionAgendaControl', { text: 'Agendar cita', opens: 'Meeting' });

/** The codes of a campaign in production and in development, and its message. */
const messages: [codes: string[], message: InAppMessage][] = [
  [
    ['731689'],
    fixed(
      'Revisa tus órdenes',
      'Ya están disponibles las *órdenes* que envió el especialista.',
      'NotificacionOrdenes',
      {
        text: 'Ver',
        opens: 'MyTreatmentsScreen',
      },
    ),
  ],
  [['731731'], followUp('Asiste a tu *cita de seguimiento* para que sigas completando tu tratamiento.')],
  [['731745'], followUp('Recuerda asistir a tu *cita de seguimiento* para completar tu tratamiento.')],
  [
    ['731757'],
    fixed('Paga tu cita', 'Acude a tu *cita más rápido y sin filas.*', 'NotificacionPagoCita', {
      text: 'Pagar',
      opens: 'MyAppointments',
    }),
  ],
  [
    ['732187'],
    fixed('Servicio agendado', 'Recuerda estar *listo* para poder recolectar tu muestra.', 'NotificacionServicio'),
  ],
  [
    ['737132'],
    fixed(
      'Paga tu examen',
      'Y has que la visita del especialista de *laboratorio* sea más rápida.',
      'NotificacionExamenesLaboratorio',
      { text: 'Pagar' },
    ),
  ],
  [
    ['732920'],
    fixed(
      'Estamos en camino',
      'Recuerda que debes estar *debidamente preparado* para tu examen.',
      'NotificacionEstamosLLegando',
    ),
  ],
  [['732921'], fixed('¡Llegamos!', 'Estamos listos para *recolectar* tu muestra.', 'NotificacionTerminado')],
  [
    ['775122', '1025985'],
    fixed('Tu cita se eliminó', 'Agéndala nuevamente en la sección de *accesos rápidos.*', 'EliminacionCita'),
  ],
  [['775084', '1025988'], { kind: 'configured', screen: 5 }],
  [['775120', '1025986'], { kind: 'configured', screen: 6, confirmsTurn: true }],
  [['829385', '1025990', '829386', '1025991'], { kind: 'promotion' }],
  [['1000067847', '1000067848'], { kind: 'rating' }],
];

export const messageOf = (code: string) => messages.find(([codes]) => codes.includes(code))?.[1];

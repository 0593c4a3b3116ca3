import { now } from '@/core/dates';
import { clock } from './agenda';
import type { Appointment, World } from './world';

export const isOver = ({ day, to }: Pick<Appointment, 'day' | 'to'>) =>
  `${day} ${clock(to)}` <= now().format('YYYY-MM-DD HH:mm');

/** Newest first. */
export const pastAppointments = (world: World) =>
  world.appointments
    .filter((one) => !one.admitted && isOver(one))
    .sort((a, b) => b.day.localeCompare(a.day) || b.from - a.from);

/** The number of the doctor's record of a past appointment, under which its documents and its rating stand. */
export const attentionOf = (one: Appointment) => (one.paid && !one.missed ? one.codigoReserva : null);

import type { CalendarEvent } from '@/platform/calendar';
import type { ReservationDetail } from '../../data/reservation';

const hoursBehindUtc = 5;

/** The servers write the network's clock time and mark it as UTC. */
const momentOf = (text: string | null | undefined) => {
  const written = Date.parse(`${text?.slice(0, 19)}Z`);
  return Number.isNaN(written) ? undefined : new Date(written + hoursBehindUtc * 3_600_000);
};

export const calendarEventOf = ({ datosReserva: booked, ...detail }: ReservationDetail): CalendarEvent => ({
  title: `Halbo | ${booked?.nombreEspecialidad ?? ''}`,
  notes: [
    'Tu cita se agendó exitosamente. \n¡Nos vemos pronto! \n ',
    `Paciente: ${detail.nombrePaciente ?? ''}`,
    `Especialidad: ${booked?.nombreEspecialidad ?? ''}`,
    `Doctor(a): ${booked?.nombreProfesional ?? ''}`,
    `Central: ${booked?.nombreSucursal ?? ''}`,
    `Fecha: ${booked?.fecha ?? ''}`,
    `Hora: ${booked?.hora ?? ''}`,
    ...(detail.esOnline === 'S' ? [`Link para recibir atención: ${detail.linkVideoConsulta ?? ''}`] : []),
  ].join('\n'),
  start: momentOf(booked?.fechaUtc),
  end: momentOf(booked?.fechaFinUtc),
});

export const shareMessageOf = (detail: ReservationDetail | undefined) =>
  detail?.esOnline === 'S'
    ? `Enviado desde Mi Halbo. \nVideoconsulta de ${detail.datosReserva?.nombreEspecialidad ?? ''}\nLink para recibir atención: \n${detail.linkVideoConsulta ?? ''}`
    : 'Enviado desde Mi Halbo';

import type { Dayjs } from 'dayjs';
import { now, readDay, today } from '@/core/dates';
import { centres } from './places';
import type { World } from './world';

type Filters = 'in person' | 'online' | 'both';
const specialty = (codigoEspecialidad: number, nombreEspecialidad: string, filters: Filters, flags = '') => {
  const service = (online: boolean) => ({
    codigoServicio: online ? 20 : 10,
    nombreServicio: online ? 'VIDEOCONSULTA' : 'CONSULTA MÉDICA',
    codigoPrestacion: (online ? 2000 : 1000) + codigoEspecialidad,
    nombrePrestacion: `${online ? 'VIDEOCONSULTA' : 'CONSULTA'} ${nombreEspecialidad}`,
  });
  return {
    codigoEspecialidad,
    nombreEspecialidad,
    imagen: `/outside/imagenes/especialidad-${codigoEspecialidad}.png`,
    codigoTipoAtencion: filters === 'online' ? 'V' : 'P',
    esOdonto: flags.includes('dental') ? 'S' : 'N',
    requiereOrden: flags.includes('by order') ? 'S' : 'N',
    modalidadPrestacionAgenda: {
      presencial: filters === 'online' ? null : service(false),
      online: filters === 'in person' ? null : service(true),
    },
  };
};
export const specialties = [
  specialty(1, 'CARDIOLOGÍA', 'both'),
  specialty(2, 'DERMATOLOGÍA', 'both'),
  specialty(3, 'GINECOLOGÍA', 'both'),
  specialty(4, 'MEDICINA GENERAL', 'both'),
  specialty(5, 'NUTRICIÓN', 'online'),
  specialty(6, 'ODONTOLOGÍA', 'in person', 'dental'),
  specialty(7, 'OTORRINOLARINGOLOGÍA PEDIÁTRICA', 'in person'),
  specialty(8, 'PEDIATRÍA', 'both'),
  specialty(9, 'TERAPIA FÍSICA', 'in person', 'by order'),
  specialty(10, 'TRAUMATOLOGÍA', 'in person'),
  specialty(11, 'IMAGENOLOGÍA', 'in person', 'by order'),
];
export const gynaecology = 3;
/** By the code of a specialty or of one of its services, which are numbered after it. */
export const specialtyOf = (code: unknown) => specialties.find((one) => one.codigoEspecialidad === Number(code) % 1000);

type Week = { discount?: number; bookedOut?: boolean; days?: number[] };
const doctor = (
  codigoMedico: number,
  nombreMedico: string,
  treats: number[],
  centre: number,
  from: number,
  to: number,
  week: Week = {},
) => ({
  codigoMedico,
  nombreMedico,
  treats,
  centre: centres.find((one) => one.codigoSucursal === centre)!,
  from,
  to,
  // A week begins today, so that every start of this world has the same free days ahead.
  days: [0, 1, 2, 3, 4, 5, 6],
  discount: 0,
  bookedOut: false,
  ...week,
});
const allInPerson = specialties
  .filter((one) => one.modalidadPrestacionAgenda.presencial)
  .map((one) => one.codigoEspecialidad);

export const doctors = [
  doctor(101, 'VERA SOLÍS CARLA ANDREA', [1], 1, 8, 13),
  doctor(102, 'LOOR PINTO MARIO JOSÉ', [1], 1, 15, 17, { discount: 20 }),
  doctor(103, 'CEDEÑO RIVAS ELENA MARÍA', [1], 1, 9, 12, { bookedOut: true }),
  doctor(104, 'TORRES VACA PABLO ANDRÉS', [2, 4], 1, 8, 16),
  doctor(105, 'PEÑA MOLINA ROSA ISABEL', [3], 1, 9, 14),
  doctor(106, 'ZAMBRANO LEÓN DIEGO IVÁN', [8, 5], 1, 10, 18),
  doctor(107, 'ORTIZ CANO LUCÍA BELÉN', [6], 4, 9, 12, { bookedOut: true }),
  doctor(108, 'ANDRADE SOTO HUGO RENÉ', [7], 1, 9, 11, { days: [0, 3] }),
  doctor(109, 'SALAZAR VERA INÉS PAOLA', [9], 1, 7, 19),
  doctor(110, 'MENDOZA ROJAS TOMÁS ELÍAS', [10], 2, 8, 13),
  doctor(111, 'CASTRO NÚÑEZ ALBA SOFÍA', [1, 4, 6], 2, 14, 18),
  doctor(112, 'PAREDES LARA SIMÓN DAVID', allInPerson, 3, 0, 24),
  doctor(113, 'REYES ICAZA JORGE LUIS', [1, 3, 4], 4, 9, 13),
  doctor(114, 'PROAÑO VEGA NATALIA EVA', [1, 2, 4, 8], 5, 8, 17),
  doctor(115, 'CORDERO MALO XAVIER ABEL', [1, 4, 10], 6, 8, 12),
  doctor(116, 'ARIAS LUNA MARTA CECILIA', [11], 1, 7, 19),
  doctor(117, 'LEMA DUQUE IRENE GABRIELA', [6], 1, 8, 16),
  doctor(118, 'BRAVO NIETO ÓSCAR DANIEL', [10], 1, 8, 16),
];
export type Doctor = (typeof doctors)[number];
export const doctorOf = (codigoMedico: number) => doctors.find((one) => one.codigoMedico === codigoMedico)!;

/** An hour of a doctor: the day as "2026-01-31", the times as minutes since midnight. */
export type Hour = { codigoMedico: number; day: string; from: number; to: number };

export const iso = (day: Dayjs) => day.format('YYYY-MM-DD');
const halfHour = 30;
const midnight = 24 * 60;

/** The doctors' books are open for so many days. */
const daysOpen = 30;
export const nextDays = () => Array.from({ length: daysOpen }, (_, ahead) => today().add(ahead, 'day'));

export const works = ({ days }: Doctor, day: Dayjs) => {
  const ahead = day.diff(today(), 'day');
  return ahead >= 0 && ahead < daysOpen && days.includes(ahead % 7);
};

/**
 * What is left of a doctor's day for an appointment of so many half hours. Whoever tries the app late in the evening finds
 * hours too: today the doctors stay until midnight, and the last hour can be taken until it is over.
 */
export const freeHours = (world: World, doctor: Doctor, day: Dayjs, blocks = 1): Hour[] => {
  if (doctor.bookedOut || !works(doctor, day)) return [];
  const { codigoMedico } = doctor;
  const date = iso(day);
  const length = blocks * halfHour;
  const passed = now().diff(day, 'minute');
  const end = day.isAfter(now()) ? doctor.to * 60 : midnight;
  const taken = world.appointments.filter((one) => one.codigoMedico === codigoMedico && one.day === date);
  const hours: Hour[] = [];
  for (let from = doctor.from * 60; from + length <= end; from += halfHour) {
    const to = from + length;
    if ((from > passed || to === midnight) && !taken.some((one) => one.from < to && from < one.to))
      hours.push({ codigoMedico, day: date, from, to });
  }
  return hours;
};

export const clock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');

// The servers' name for an hour.
export const idOf = ({ codigoMedico, day, from, to }: Hour) => [codigoMedico, day, from, to].join('/');

/** The hour of that name, as long as it is free. */
export const freeHour = (world: World, id: unknown) => {
  const [code, date, from, to] = String(id).split('/');
  const doctor: Doctor | undefined = doctorOf(Number(code));
  const day = readDay(date);
  const blocks = (Number(to) - Number(from)) / halfHour;
  return doctor && day && blocks > 0
    ? freeHours(world, doctor, day, blocks).find((one) => idOf(one) === id)
    : undefined;
};

import * as v from 'valibot';
import { lenient } from '@/core/schema';
import { AppointmentHistorySchema, UpcomingAppointmentSchema } from '@/features/appointments/data/records';
import { FavoriteDoctorScheme } from '@/features/doctors/data/records';
import { NotificationDataSchema } from '@/features/notifications/data/records';
import { defaultConvention } from '@/store/booking/agreements';
import type { BookingSource } from '@/store/booking/source';
import { rootReducer } from '@/store/root';
import type { City, Code, Convention, MedicalCenter } from '../../data/records';
import {
  begin,
  type Form,
  getCityPreferedOrDefault,
  getConvenio,
  getSelectMedicalCenter,
  locksOf,
  withCity,
} from './form';

const clean = rootReducer(undefined, { type: '', payload: null });
const formOf = (source: BookingSource) => begin({ ...clean, scheduling: { ...clean.scheduling, source } })!;

describe('the agreement', () => {
  const plan = (codigoConvenio: string) => ({ ...defaultConvention, codigoConvenio, nombreConvenio: codigoConvenio });
  const plans = [plan('15'), plan('22')];

  /** Each way in, read as its list reads it. */
  const ways = {
    new: (record) => ({ kind: 'new', patient: {}, ...record }),
    moved: (record) => ({ kind: 'reschedule', appointment: v.parse(UpcomingAppointmentSchema, record) }),
    repeated: (record) => ({ kind: 'repeat', appointment: v.parse(AppointmentHistorySchema, record) }),
    favourite: (record) => ({ kind: 'favourite', doctor: v.parse(FavoriteDoctorScheme, record) }),
    line: (line) => ({ kind: 'line', line }),
    therapies: (line) => ({ kind: 'therapies', line, therapies: [] }),
    notified: (record) => ({ kind: 'notification', notification: v.parse(lenient(NotificationDataSchema), record) }),
  } satisfies Record<string, (record: { codigoConvenio?: Code }) => BookingSource>;

  const preset = (source: BookingSource, conventions: Convention[]) => {
    const form = formOf(source);
    const convention = form.convention ?? getConvenio(form, conventions);
    const locked = locksOf({ ...form, convention, conventions }).convention;
    return convention ? `${convention.nombreConvenio}${locked ? ' locked' : ''}` : 'to be chosen';
  };

  // When the code is absent; when it is private, with "NINGUNO" in the list and without; when it is 22.
  test.each<[keyof typeof ways, string, string, string, string]>([
    ['new', '15', 'NINGUNO', '15', '22'],
    ['repeated', '15', 'NINGUNO', '15', '22'],
    ['favourite', '15', 'NINGUNO', '15', '22'],
    ['notified', 'to be chosen', 'NINGUNO locked', 'to be chosen', '22 locked'],
    ['line', 'NINGUNO locked', 'NINGUNO locked', 'NINGUNO locked', '22 locked'],
    ['therapies', 'NINGUNO locked', 'NINGUNO locked', 'NINGUNO locked', '22 locked'],
  ])('of a booking that is %s', (way, absent, offered, notOffered, insured) => {
    for (const ninguno of [[], [defaultConvention], [{ ...defaultConvention, codigoConvenio: '0' }]]) {
      const of = (record: object) => preset(ways[way](record), [...plans, ...ninguno]);
      expect(of({})).toBe(absent);
      for (const codigoConvenio of [null, 0, '0'])
        expect(of({ codigoConvenio })).toBe(ninguno[0] ? offered : notOffered);
      for (const codigoConvenio of [22, '22']) expect(of({ codigoConvenio })).toBe(insured);
    }
  });

  test('of an upcoming appointment is private unless it has a code', () => {
    const presets = (conventions: Convention[]) =>
      [undefined, null, 0, '0', 22, '22'].map((codigoConvenio) => preset(ways.moved({ codigoConvenio }), conventions));
    const insured = Array(2).fill('22 locked');
    expect(presets([...plans, defaultConvention])).toEqual([...Array(4).fill('NINGUNO locked'), ...insured]);
    expect(presets(plans)).toEqual([...Array(4).fill('to be chosen'), ...insured]);
  });

  test('that the assistant has been told stays', () => {
    for (const convention of [defaultConvention, plan('22')]) {
      const source: BookingSource = {
        kind: 'assistant',
        patient: {},
        convention,
        codigoEspecialidad: 1,
        online: false,
      };
      expect(preset(source, plans)).toBe(convention.nombreConvenio);
    }
  });

  test('of a patient without insurance needs no choosing', () => {
    expect(preset(ways.notified({}), [defaultConvention])).toBe('NINGUNO');
  });
});

test('what was seen by video is booked by video again', () => {
  const ways: BookingSource[] = [
    { kind: 'reschedule', appointment: { esVirtual: 'S' } },
    { kind: 'repeat', appointment: { esVirtual: 'S' } },
  ];
  expect(ways.map((way) => formOf(way).modality)).toEqual(['Virtual', 'Virtual']);
});

describe('among cities with one code', () => {
  const city = (codigoProvincia: number) => ({ codigoPais: 1, codigoProvincia, codigoCiudad: 1 }) as City;
  const [guayaquil, quito] = [city(9), city(17)];
  const cities = [guayaquil, quito];
  const centre = { codigoSucursal: 5 } as MedicalCenter;
  const filled = (source: BookingSource, offered = cities): Form => {
    const form = formOf(source);
    return { ...form, cities: offered, city: getCityPreferedOrDefault(form, offered), centre };
  };
  const inQuito = { idPais: '1', idProvincia: '17', idCiudad: '1' };

  test.each<[string, BookingSource, City]>([
    ["an appointment's", { kind: 'reschedule', appointment: inQuito }, quito],
    ["the map's", { kind: 'new', patient: {}, centre: { codigoProvincia: '17', codigoCiudad: '1' } }, quito],
    ['the first, for an order without a province,', { kind: 'line', line: { idProvincia: 0, idCiudad: 1 } }, guayaquil],
  ])('%s is preset', (_, source, expected) => expect(filled(source).city).toBe(expected));

  test('the other one can be picked, and has centres of its own', () => {
    const form = filled({ kind: 'reschedule', appointment: inQuito });
    expect(withCity(form, city(17)).centre).toBe(centre);
    const moved = withCity(form, guayaquil);
    expect([moved.city, moved.centre]).toEqual([guayaquil, null]);
    expect(getSelectMedicalCenter(moved, [centre])).toBe(centre);
  });

  test("a favourite doctor's is locked only when it can't be the other", () => {
    const favourite: BookingSource = { kind: 'favourite', doctor: { idCiudad: '1' } };
    expect([cities, [quito]].map((offered) => locksOf(filled(favourite, offered)).city)).toEqual([false, true]);
  });
});

import { type DoctorProfile, DtoToPostFavoriteDoctor, type SpecialtyProfile } from './data/records';
import { favoriteBodyOf, matchingDoctors } from './search';

const doctor = (primerNombre: string, nombreEspecialidad: string, nombreSucursal: string) =>
  ({
    primerNombre,
    segundoNombre: null,
    primerApellido: 'PEREZ',
    segundoApellido: 'LOPEZ',
    codigoEspecialidad: '12',
    nombreEspecialidad,
    nombreSucursal,
  }) as DoctorProfile;
const doctors = [
  doctor('JUAN', 'CARDIOLOGIA', 'NORTE'),
  doctor('JOSE', 'Cardiologia', 'Norte'),
  doctor('JULIA', 'CARDIOLOGIA', 'SUR'),
];
const specialty = { nombreEspecialidad: 'CARDIOLOGIA', nombreSucursal: 'NORTE' } as SpecialtyProfile;

test.each([
  ['across a missing second name', { text: 'juan perez ' }, ['JUAN']],
  ['accents count', { text: 'José' }, []],
  ['a specialty holds at its centre only', { specialty }, ['JUAN', 'JOSE']],
  ['exactly, where case counts', { specialty, ignoreCase: false }, ['JUAN']],
  ['name and specialty together', { specialty, text: 'ju' }, ['JUAN']],
])('doctors are found: %s', (_, criteria, names) => {
  const found = matchingDoctors(doctors, { text: '', ignoreCase: true, ...criteria });
  expect(found.map((one) => one.primerNombre)).toEqual(names);
});

test("a favourite's key keeps the blank of a missing name", () => {
  expect(favoriteBodyOf(doctors[0]!)).toMatchObject({
    nombreDoctor: 'JUAN  PEREZ LOPEZ',
    secuenciaPersonal: 'JUAN  PEREZ LOPEZ|12',
  });
});

test('a doctor whose record lacks a code is not added, with the reason', () => {
  expect(() => DtoToPostFavoriteDoctor(favoriteBodyOf(doctors[0]!))).toThrow('sus datos están incompletos');
});

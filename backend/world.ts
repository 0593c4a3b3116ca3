import { createHash } from 'node:crypto';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { cities } from './places';

dayjs.extend(utc);

/** Ecuador's mainland keeps one hour all year, five behind UTC, wherever this runs. */
export const now = () => dayjs().utcOffset(-5 * 60);
export const day = 'DD/MM/YYYY';

export type Person = {
  tipoIdentificacion: number;
  numeroIdentificacion: string;
  numeroPaciente: string;
  primerNombre: string;
  segundoNombre: string | null;
  primerApellido: string;
  segundoApellido: string | null;
  genero: 'F' | 'M';
  fechaNacimiento: string;
  codigoCiudad: number | null;
  direccion: string | null;
  telefono: string | null;
  correo: string | null;
};

export type Account = { digest: string; active: boolean; mayReset: boolean; tourDue: boolean };

/** The app signs in with this digest of the password; the password itself is never kept. */
export const digest = (password: string) => createHash('sha1').update(password).digest('hex');

export const rightCode = 123456;

const identityCard = 2;
const home = { codigoCiudad: 901, direccion: 'Av. 9 de Octubre 100', telefono: '0990000001' };

const person = (
  numeroIdentificacion: string,
  name: string,
  genero: 'F' | 'M',
  age: number,
  rest: Partial<Person> = {},
): Person => {
  const [primerNombre, primerApellido, segundoApellido] = name.split(' ') as [string, string, string];
  return {
    tipoIdentificacion: identityCard,
    numeroIdentificacion,
    numeroPaciente: String(1000 + Number(numeroIdentificacion.slice(-3))),
    primerNombre,
    segundoNombre: null,
    primerApellido,
    segundoApellido,
    genero,
    fechaNacimiento: now().subtract(age, 'year').subtract(100, 'day').format(day),
    ...home,
    correo: `${primerNombre}.${primerApellido}@example.com`.toLowerCase(),
    ...rest,
  };
};

/** The same people at every start. Their ages stay as well: dates are counted from today. */
export const newWorld = () => {
  const account = (active: boolean): Account => ({
    digest: digest('Clave123'),
    active,
    mayReset: false,
    tourDue: false,
  });
  return {
    people: [
      person('0900000001', 'Ana Ruiz Mora', 'F', 38),
      person('0900000019', 'Luis Paz Ruiz', 'M', 9, { correo: null }),
      person('0900000027', 'Eva Mora Gil', 'F', 64, { codigoCiudad: 1701 }),
      person('0900000043', 'Leo Gil Paz', 'M', 45, { codigoCiudad: null, telefono: null }),
      person('0900000050', 'Sara Paz Gil', 'F', 35),
    ],
    accounts: new Map([
      ['0900000001', account(true)],
      ['0900000027', account(true)],
      ['0900000043', account(false)],
    ]),
  };
};
export type World = ReturnType<typeof newWorld>;

export const personOf = (world: World, numeroIdentificacion: unknown) =>
  world.people.find((one) => one.numeroIdentificacion === String(numeroIdentificacion));

export const ageOf = ({ fechaNacimiento }: Person) => {
  const [date, month, year] = fechaNacimiento.split('/');
  return String(now().diff(`${year}-${month}-${date}`, 'year'));
};

export const cityOf = ({ codigoCiudad }: Person) => cities.find((one) => one.codigoCiudad === codigoCiudad);

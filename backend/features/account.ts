import { done, type Endpoints, refuse, refuseRepeat } from '../server/api';
import { cities, countries, provinces } from '../world/places';
import { ageOf, cityOf, digest, fullName, type Person, personOf, rightCode, seeded, type World } from '../world/world';

const signIn = {
  wrong: 'La identificación o la contraseña no son correctas.',
  gone: 'No existe una cuenta con esta identificación.',
};

/** Leo is asked once to rate the app in the store. */
const reviewDue = seeded(() => new Set(['0900000043']));

const accountOf = (world: World, numeroIdentificacion: unknown) =>
  world.accounts.get(String(numeroIdentificacion)) ?? refuse(404, signIn.gone);

const userRecord = (person: Person) => {
  const { codigoPais, codigoProvincia, codigoRegion, codigoCiudad } = cityOf(person) ?? {};
  return {
    // No number that anything else goes by: whatever asks with this one finds nobody.
    idUsuario: `usuario-${person.numeroPaciente}`,
    nombre: fullName(person),
    primerNombre: person.primerNombre,
    segundoNombre: person.segundoNombre,
    primerApellido: person.primerApellido,
    segundoApellido: person.segundoApellido,
    codigoTipoIdentificacion: person.tipoIdentificacion,
    numeroIdentificacion: person.numeroIdentificacion,
    mail: person.correo,
    edad: ageOf(person),
    sexo: person.genero,
    telefonoMovil: person.telefono,
    codigoPais,
    codigoProvincia,
    codigoRegion,
    codigoCiudad,
    fechaNacimiento: person.fechaNacimiento,
    direccionDomicilio: person.direccion,
    numeroPaciente: person.numeroPaciente,
    cuentaActiva: 'S',
  };
};

const register = (world: World, { numeroIdentificacion, pass, ...form }: Record<string, string>) => {
  if (
    !numeroIdentificacion ||
    !pass ||
    !form.mail ||
    !form.primerNombre ||
    !form.primerApellido ||
    !form.fechaNacimiento
  )
    return refuse(400, 'Faltan datos para crear la cuenta.');
  if (world.accounts.has(numeroIdentificacion)) refuse(409, 'Ya existe una cuenta con esta identificación.');
  const known = personOf(world, numeroIdentificacion);
  const person: Person = {
    numeroIdentificacion,
    tipoIdentificacion: Number(form.tipoIdentificacion),
    numeroPaciente: known?.numeroPaciente ?? String(++world.issued),
    primerNombre: form.primerNombre,
    segundoNombre: null,
    primerApellido: form.primerApellido,
    segundoApellido: form.segundoApellido ?? null,
    genero: form.genero === 'M' ? 'M' : 'F',
    fechaNacimiento: form.fechaNacimiento,
    codigoCiudad: Number(form.codigoCiudad) || null,
    direccion: null,
    telefono: form.telfMovil ?? null,
    correo: form.mail,
    agreements: known?.agreements ?? [],
  };
  world.people = [...world.people.filter((one) => one !== known), person];
  world.accounts.set(numeroIdentificacion, { digest: digest(pass), active: false, mayReset: false, tourDue: true });
  return done('Tu cuenta fue creada. Te enviamos un código de activación a tu correo.');
};

export const account = {
  'POST seguridad/login': (world, { body: { identificacion, password }, authorization }) => {
    const found = world.accounts.get(identificacion);
    const sent = Buffer.from(authorization?.match(/^Basic (.+)/)?.[1] ?? '', 'base64').toString();
    const isSame = sent.toLowerCase() === `${identificacion}:${password}`.toLowerCase();
    if (found?.digest !== String(password).toLowerCase() || !isSame) refuse(401, signIn.wrong);
    // The code itself goes by mail only: here a number just says that one is awaited.
    return { ...userRecord(personOf(world, identificacion)!), codigoActivacion: found!.active ? null : 1 };
  },
  // Anybody can ask this, so it tells no more than the recovery of a password needs.
  'GET seguridad/cuenta': (world, { query: { numeroIdentificacion } }) =>
    world.accounts.has(numeroIdentificacion!) ? { mail: personOf(world, numeroIdentificacion)!.correo } : null,
  'POST seguridad/cuenta': (world, { body }) => register(world, body),
  'POST seguridad/cuenta/activacion': (world, { body: { numeroIdentificacion, codigoActivacion } }) => {
    const awaiting = accountOf(world, numeroIdentificacion);
    if (awaiting.active) refuseRepeat(world, 'Este código ya fue usado.');
    if (Number(codigoActivacion) !== rightCode) refuse(400, 'El código de activación no es correcto.');
    awaiting.active = true;
    return done('Tu cuenta está activa.');
  },
  'POST seguridad/reenviarCodigoActivacion': (world, { body: { numeroIdentificacion } }) => {
    accountOf(world, numeroIdentificacion);
    return done('Te enviamos un nuevo código de activación a tu correo.');
  },
  'POST seguridad/codigoreset': (world, { body: { numeroIdentificacion } }) => {
    accountOf(world, numeroIdentificacion).mayReset = true;
    return done('Te enviamos un código de autorización a tu correo.');
  },
  'PUT seguridad/cuenta/clave': (world, { body: { codigoUsuario, nuevaClave, codigoAutorizacion } }) => {
    const found = accountOf(world, codigoUsuario);
    if (!found.mayReset || codigoAutorizacion !== String(rightCode)) refuse(400, 'Codigo de autorizacion no valido.');
    if (!nuevaClave) refuse(400, 'La contraseña es requerida.');
    Object.assign(found, { digest: digest(nuevaClave), mayReset: false });
    return done('Tu contraseña fue cambiada.');
  },
  'GET seguridad/controlVersion': (world, { query: { codigoUsuario, version } }) => {
    const found = world.accounts.get(codigoUsuario!);
    return {
      loginActivo: found?.active ? 'S' : 'N',
      esVersionCorrecta: 'S',
      version,
      tieneTourPendiente: found?.tourDue ? 'S' : 'N',
      nemonicoTour: 1,
      idActualizacion: 1,
      codigoRastreo: `rastreo-${codigoUsuario}`,
      mostrarAgendaIA: 'S',
      requiereCalificaTienda: reviewDue(world).delete(codigoUsuario!),
    };
  },
  'PUT seguridad/actualizaTourVersion': (world, { body: { codigoUsuario } }) => {
    accountOf(world, codigoUsuario).tourDue = false;
  },
  'GET seguridad/paises': () => countries,
  'GET seguridad/provincias': (_, { query }) => provinces.filter((one) => one.codigoPais === Number(query.codigoPais)),
  'GET seguridad/ciudades': (_, { query }) =>
    cities.filter((one) => one.codigoProvincia === Number(query.codigoProvincia)),
} satisfies Endpoints;

import { done, type Endpoints, refuse } from '../server/api';
import { personOf, seeded, type World } from '../world/world';

const currentVersion = '2';

/** Ana and Eva have accepted the current policy. Leo, and whoever registers, are asked. */
const acceptedBy = seeded(() => new Set(['0900000001', '0900000027']));

const userOf = (world: World, id: unknown) =>
  personOf(world, id)?.numeroIdentificacion ?? refuse(404, 'No existe una cuenta con esta identificación.');

export const policy = {
  'GET politicas/usuarios/:user': (world, { path }) => ({
    ultimaVersionPoliticas: currentVersion,
    isPoliticasAceptadas: acceptedBy(world).has(userOf(world, path.user)),
    estadoPoliticas: 'A',
    leyendaPoliticas: 'Política de Protección de Datos Personales',
    linkPoliticaPrivacidad: '/outside/politicas',
  }),
  'POST politicas/usuarios/:user': (world, { path, body }) => {
    const user = userOf(world, path.user);
    if (body.aceptaPoliticas !== true) refuse(400, 'Debes aceptar la política para continuar.');
    if (String(body.versionPoliticas) === currentVersion) acceptedBy(world).add(user);
    return done('Registramos tu aceptación.');
  },
} satisfies Endpoints;

/*
 * Keeps the family group of each user. A relation ties a user to a person with a kinship and an
 * admin mark, and the answers join it with the person's own data. Relations store the kinship as
 * text, while clients send and receive a code that comes from its place in the list below. Changes
 * and removals find the relation by `idRelacion`, the listing by user.
 */
import { done, type Endpoints, refuse } from '../server/api';
import { ageOf, cityOf, fullName, type Person, personOf, type Relation, type World } from '../world/world';

/**
 * The order is part of the interface: Madre is 1 and Amigo(a) is 9. Inserting or moving an entry
 * would change the codes that clients use.
 */
const kinships = [
  'Madre',
  'Padre',
  'Hijo(a)',
  'Hermano(a)',
  'Cónyuge',
  'Abuelo(a)',
  'Nieto(a)',
  'Otro familiar',
  'Amigo(a)',
];
/**
 * A text outside the list gives 0, as happens with "Yo", the user's own entry.
 */
const codeOf = (kinship: string) => kinships.indexOf(kinship) + 1;
/**
 * Codes such as 0, 10 or a word point at no entry and are refused.
 */
const kinshipOf = (code: unknown) => kinships[Number(code) - 1] ?? refuse(400, 'Escoge el tipo de relación.');

const relationOf = (world: World, id: unknown) =>
  world.relations.find((one) => one.idRelacion === Number(id)) ?? refuse(404, 'Esta persona ya no está en tu grupo.');

const found = (person: Person) => {
  // The city's code and the agreements are taken out so that they don't go into the answer with
  // the rest.
  const { codigoCiudad, agreements, ...known } = person;
  return {
    ...known,
    edad: ageOf(person),
    ciudad: cityOf(person)?.nombreCiudad ?? null,
    idPersona: `persona-${person.numeroPaciente}`, // as `idUsuario` of an account
    motivoObligatorio: 'N',
  };
};

/**
 * The properties after the spread replace those of `found`, so a missing city reads "Sin registro"
 * here but null in a search for a person.
 */
const member = (person: Person, { idRelacion, parentesco, esAdmin }: Relation) => ({
  ...found(person),
  ciudad: cityOf(person)?.nombreCiudad ?? 'Sin registro',
  nombrePaciente: fullName(person),
  idRelacion: String(idRelacion),
  codigoParentesco: codeOf(parentesco),
  parentesco,
  esAdmin,
  // Sisters and brothers book by the form.
  aplicaFlujoIA: parentesco === 'Hermano(a)' ? 'N' : 'S',
});

export const family = {
  'GET perfil/migrupo': (world, { query: { codigoUsuario = '', incluyeUsuarioSesion } }) => {
    // Made for the answer and not stored, so its id of 0 serves for display and not for changes.
    const himself: Relation = {
      idRelacion: 0,
      usuario: codigoUsuario,
      persona: codigoUsuario,
      parentesco: 'Yo',
      esAdmin: 'S',
    };
    const group = world.relations.filter((one) => one.usuario === codigoUsuario);
    return (incluyeUsuarioSesion === 'S' ? [himself, ...group] : group).map((one) =>
      member(personOf(world, one.persona) ?? refuse(404, 'No encontramos tu grupo familiar.'), one),
    );
  },
  'POST perfil/migrupo': (world, { body: { codigoUsuario, numeroIdentificacion, codigoParentesco } }) => {
    if (!personOf(world, codigoUsuario) || !personOf(world, numeroIdentificacion))
      refuse(404, 'No encontramos a la persona con esa identificación.');
    const parentesco = kinshipOf(codigoParentesco);
    // The check goes one way: having Eva in Ana's group doesn't stop Eva from adding Ana.
    const inGroup = ({ usuario, persona }: Relation) => usuario === codigoUsuario && persona === numeroIdentificacion;
    if (codigoUsuario === numeroIdentificacion || world.relations.some(inGroup))
      refuse(409, 'Ya tienes agregada a esta persona en tu grupo.');
    world.relations.push({
      idRelacion: ++world.issued,
      usuario: codigoUsuario,
      persona: numeroIdentificacion,
      parentesco,
      esAdmin: 'N',
    });
    return done('Persona agregada a tu grupo.');
  },
  'PUT perfil/migrupo': (world, { body: { idRelacion, codigoParentesco, esAdmin } }) => {
    const relation = relationOf(world, idRelacion);
    // The kinship is resolved before anything is assigned, so a refused code leaves the relation
    // as it was. Any admin value other than S is stored as N.
    Object.assign(relation, { parentesco: kinshipOf(codigoParentesco), esAdmin: esAdmin === 'S' ? 'S' : 'N' });
    return done('Los cambios fueron guardados.');
  },
  'DELETE perfil/migrupo/:idRelacion': (world, { path }) => {
    const relation = relationOf(world, path.idRelacion);
    world.relations = world.relations.filter((one) => one !== relation);
    return done('Persona eliminada de tu grupo.');
  },
  'GET perfil/personas': (world, { query }) => [
    found(
      personOf(world, query.numeroIdentificacion) ?? refuse(404, 'No encontramos a la persona con esa identificación.'),
    ),
  ],
  'GET perfil/tiposparentesco': () => kinships.map((descripcion, i) => ({ codigoParentesco: i + 1, descripcion })),
} satisfies Endpoints;

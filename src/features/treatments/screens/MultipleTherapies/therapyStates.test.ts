import * as v from 'valibot';
import { ServicesDetailsScheme } from '../../data/records';
import { asLine, isOpen, isTaken } from './therapyStates';

const therapy = (fields: object) => v.parse(ServicesDetailsScheme, fields);

test.each([
  ['Disponible', true],
  ['Caducado', true],
  ['Agendada', false],
  ['Atendida', false],
])('a therapy that is "%s" can be booked: %s', (estado, open) => {
  const one = therapy({ estado });
  expect([isOpen(one), isTaken(one)]).toEqual([open, !open]);
});

test('a therapy that is moved alone keeps its order, in whichever field its record names it', () => {
  expect(asLine(therapy({ numeroOrden: 70201, codigoEmpresaOrden: 2 }))).toMatchObject({
    idOrden: 70201,
    codigoEmpresa: 2,
  });
});

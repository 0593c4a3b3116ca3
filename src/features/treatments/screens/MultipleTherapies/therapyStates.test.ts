import * as v from 'valibot';
import { ServicesDetailsScheme } from '../../data/records';
import { asLine } from './therapyStates';

test('a therapy that is moved alone keeps its order, in whichever field its record names it', () => {
  const therapy = v.parse(ServicesDetailsScheme, { numeroOrden: 70201, codigoEmpresaOrden: 2 });
  expect(asLine(therapy)).toMatchObject({ idOrden: 70201, codigoEmpresa: 2 });
});

import * as v from 'valibot';
import { MyTreatmentDetailsByIdScheme } from '../../data/records';
import { headerOf } from './header';

const listed = {
  nombreEspecialidad: 'GINECOLOGÍA',
  nombrePaciente: 'ANA RUIZ',
  nombreMedico: null,
  fechaTratamiento: '02/03/2026',
  nombreConvenio: 'PLAN ORO',
  porcentajeAvanceTratamiento: 25,
  totalTratamientoRealizados: 3,
  totalTratamientoEnviados: 12,
};

test.each([
  ['repeats nothing', {}],
  ['names the doctor', { nombreMedico: 'EVA GIL' }],
  ['has counted on', { totalTratamientoRealizados: 4, porcentajeAvanceTratamiento: 33 }],
])('the header of a treatment whose detail %s', (_, fields) => {
  const detail = v.parse(MyTreatmentDetailsByIdScheme, { ...fields, pendientes: [], realizados: [] });
  expect(headerOf(listed, detail)).toEqual({ ...listed, ...fields });
});

import type { Familiar } from '@/features/family/data/records';
import { messagesOf } from '@/ui/inputs/checks';
import { allProblems, firstProblem, type Values } from './rules';

const complete: Values = {
  service: 'Laboratorio',
  patient: {} as Familiar,
  city: { secuencialCiudad: 901, nombreCiudad: 'Guayaquil' },
  phone: '0990000001',
  address: 'Calle 1',
};
const incomplete = ['faltan datos por completar'];
const short = [
  ['Campo teléfono debe tener mínimo 10 dígitos'],
  ['Campo teléfono debe tener como mínimo 10 dígitos'],
] as const;

test.each<[string, Partial<Values>, readonly string[], readonly string[]]>([
  ['nothing missing', {}, [], []],
  [
    'only blanks',
    { phone: '  ', address: ' ' },
    incomplete,
    ['Campo teléfono es requerido', 'Campo dirección es requerido'],
  ],
  ['nine digits', { phone: '099000000' }, ...short],
  ['ten characters that are no number', { phone: '099 000 00' }, ...short],
  ['no patient', { patient: undefined }, incomplete, ['Campo paciente es requerido']],
  ['no city', { city: null }, incomplete, ['Campo ciudad es requerido']],
  ['medicines without a city', { service: 'Farmacia', city: null }, incomplete, []],
])('%s', (_, changes, first, all) => {
  expect(messagesOf(firstProblem({ ...complete, ...changes }))).toEqual(first);
  expect(messagesOf(allProblems({ ...complete, ...changes }))).toEqual(all);
});

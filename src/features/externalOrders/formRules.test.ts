import { addressProblems, registrationProblems } from './formRules';

const complete = { files: 1, mail: 'ana@example.com', phone: '0990000001', agreement: null };

test.each([
  [{}, []],
  [
    { files: 0, mail: ' ', phone: '  ', agreement: '' },
    [
      'Debes agregar al menos 1 archivo',
      'Campo email es requerido',
      'Campo teléfono es requerido',
      'Campo convenio es requerido',
    ],
  ],
  [{ mail: 'ana@example.com ', phone: '099000000' }, ['Campo email no válido', 'Campo teléfono debe tener 10 digitos']],
])('a registration with %j', (changes, problems) => {
  expect(registrationProblems({ ...complete, ...changes }).map(([, message]) => message)).toEqual(problems);
});

test('an empty address form lists what it lacks in order', () => {
  expect(addressProblems({ address: ' ', mail: ' ', phone: '', references: '\n' })).toEqual([
    ['city', 'Campo selección de ciudad es requerido'],
    ['address', 'Campo dirección es requerido'],
    ['mail', 'Campo email es requerido'],
    ['mail', 'Campo email no válido'],
    ['phone', 'Campo teléfono es requerido'],
    ['references', 'Campo referencia es requerido'],
  ]);
});

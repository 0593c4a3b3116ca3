import { type CardForm, emptyCard, kushkiCard, problemsOf } from './cardForm';

const card = { name: 'Ana Ruiz', number: '4111-1111-1108-0001', expiry: '12/40', cvv: '737' };

test.each<[Partial<CardForm>, string[]]>([
  [{}, []],
  [
    emptyCard,
    [
      'Campo número de tarjeta es requerido',
      'Campo nombre de tarjeta es requerido',
      'Campo fecha de vencimiento es requerido',
      'Campo código de seguridad es requerido',
    ],
  ],
  [{ expiry: '13/40' }, ['Mes de fecha de vencimiento incorrecto']],
  [{ expiry: '00/40' }, ['Mes de fecha de vencimiento incorrecto']],
  [{ expiry: '1' }, ['Fecha de vencimiento debe tener 4 digitos']],
  [{ number: '4111-1111' }, ['La tarjeta ingresada es invalida']],
  [{ number: '3782-8224-6310-005' }, ['Código de seguridad debe tener 4 digitos']],
])('a card with %j lists %j', (fields, problems) => {
  expect(problemsOf({ ...card, ...fields }, '10.00', 'ana@example.com').map(([, message]) => message)).toEqual(
    problems,
  );
});

test('Kushki gets bare digits, and no more of the code than the field shows', () => {
  expect(kushkiCard({ ...card, cvv: '7371' })).toEqual({
    name: 'ANA RUIZ',
    number: '4111111111080001',
    expiryMonth: '12',
    expiryYear: '40',
    cvv: '737',
  });
});

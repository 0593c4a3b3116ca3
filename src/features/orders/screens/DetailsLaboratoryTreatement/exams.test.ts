import { amountsOf } from './exams';

const taxed = { montoGrabaIva: 10, montoIva: 1.5, total: 11.5 };
const first = { montoGrabaIva: 0, montoIva: 0, total: 1.15 };
const second = { montoGrabaIva: null, montoIva: null, total: 2.3 };
const unpriced = { montoGrabaIva: null, montoIva: null, total: null };
const exams = [taxed, first, second, unpriced];
// A cent more than its exams, as the servers' own rounding may have it.
const order = {
  precioCanalVirtual: 14.96,
  montoGrabaIva: 10,
  montoNoGrabaIva: 3.46,
  montoIva: 1.5,
  listaOrdenesDetalle: exams,
};

test.each([
  ['the whole order', exams, { subtotal: 13.46, iva: 1.5, total: 14.96 }],
  ['a taxed and an untaxed exam', [taxed, first], { subtotal: 11.15, iva: 1.5, total: 12.65 }],
  ['cents that a computer adds up wrongly', [first, second, unpriced], { subtotal: 3.45, iva: 0, total: 3.45 }],
  ['nothing', [], { subtotal: 0, iva: 0, total: 0 }],
])('amounts of %s', (_, ticked, amounts) => {
  expect(amountsOf(order, ticked)).toEqual(amounts);
});

test('an order without a price of its own costs what its exams add up to', () => {
  expect(amountsOf({ ...order, precioCanalVirtual: null }, exams).total).toBe(14.95);
});

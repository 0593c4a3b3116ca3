import * as v from 'valibot';
import { ServiceValuationScheme } from '../../data/records';
import { type Purchase, rowsOf, totalsOf, withQuantity } from './purchase';

const valuation = (...services: [line: number, maximum: number, amount: number | null][]) =>
  v.parse(ServiceValuationScheme, {
    serviciosIncluyeCompra: services.map(([lineaDetalleServicio, cantidadMaximaPermitida, valorPromocion]) => ({
      lineaDetalleServicio,
      cantidadMaximaPermitida,
      valorPromocion,
    })),
  });
const shown = (purchase: Purchase) =>
  rowsOf(purchase).map(({ quantity, maximum, amount }) => [quantity, maximum, amount]);

/** One fewer of the second service has been chosen before. */
const first = { valuation: valuation([1, 3, 30], [2, 4, 20]), chosen: { 1: { quantity: 3, maximum: 4 } } };

test.each([
  [
    'keeps the maximum',
    2,
    valuation([1, 3, 20], [2, 4, 20]),
    [
      [2, 3, 20],
      [3, 4, 20],
    ],
  ],
  [
    'gives the new quantity as the maximum',
    2,
    valuation([1, 2, 20], [2, 4, 20]),
    [
      [2, 3, 20],
      [3, 4, 20],
    ],
  ],
  ['drops the service', 0, valuation([2, 4, 20]), [[3, 4, 20]]],
])('the rows after an answer that %s', (_, quantity, answer, rows) => {
  expect(shown(withQuantity(first, rowsOf(first)[0]!, quantity, answer))).toEqual(rows);
});

test('an answer that names no pre-transaction leaves the one that it has changed', () => {
  const before = { ...first, valuation: { ...first.valuation, codigoPreTransaccion: 9 } };
  const after = withQuantity(before, rowsOf(before)[0]!, 2, valuation([1, 3, 20]));
  expect(after.valuation.codigoPreTransaccion).toBe(9);
});

test.each([
  ['keeps', 2, ['TERAPIA', 'IMAGEN'], [2, 3]],
  ['drops', 0, ['IMAGEN'], [3]],
])('services without codes have a quantity each, when the answer %s the lowered one', (_, quantity, names, left) => {
  const uncoded = (...all: string[]) =>
    v.parse(ServiceValuationScheme, {
      serviciosIncluyeCompra: all.map((descripcionServicio) => ({ descripcionServicio, cantidadMaximaPermitida: 3 })),
    });
  const before = { valuation: uncoded('TERAPIA', 'IMAGEN'), chosen: {} };
  const after = withQuantity(before, rowsOf(before)[0]!, quantity, uncoded(...names));
  expect(rowsOf(after).map((row) => row.quantity)).toEqual(left);
});

test.each([
  [[1.15, 2.3], 3.45],
  [[null, 5], 5],
  [[-8, 5], 0],
])('%j add up to %d', (amounts, total) => {
  const priced = valuation(...amounts.map((amount, line): [number, number, number | null] => [line, 1, amount]));
  expect(totalsOf(rowsOf({ valuation: priced, chosen: {} })).promotion).toBe(total);
});

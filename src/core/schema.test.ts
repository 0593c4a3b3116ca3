import * as v from 'valibot';
import { errorMessage, noConnection, RequestError } from './answer';
import {
  DtoToPaymentPayload,
  envelope,
  flag,
  lenient,
  list,
  neededText,
  number,
  object,
  reader,
  record,
  text,
  textIfSent,
} from './schema';

const read = reader(envelope(object({ nombre: neededText, edad: number, citas: list(v.string()) })));

test('reads an answer; numbers may come as texts, and what is absent is null', () => {
  const answer = { code: '200', success: true, message: null, data: { nombre: 'Ana', edad: '34', otra: 1 } };
  expect(read(answer)).toEqual({
    code: 200,
    success: true,
    message: '',
    data: { nombre: 'Ana', edad: 34, citas: null },
  });
});

test.each([
  ['a refusal', { code: 500, success: false, message: 'No hay turnos' }],
  ['a request for a newer app', { code: 203, success: true, message: 'Actualiza' }],
])('%s carries no data', (_, answer) => {
  for (const data of [null, [], {}]) expect(read({ ...answer, data })).toEqual({ ...answer, data: null });
});

test.each([
  null,
  '<html>',
  { code: 200, success: true, message: 'ok' },
  { code: 200, success: true, data: { edad: 3 } },
])('%j is a failure, never an empty success', (answer) => {
  expect(() => read(answer)).toThrow(RequestError);
});

test('only words meant for a patient are shown', () => {
  expect(errorMessage(new RequestError(noConnection))).toBe(noConnection);
  expect(errorMessage(new TypeError('x is undefined'))).toBe('Opps.. algo ha sucedido con la aplicación');
});

test('an outcome without data is read, or empty', () => {
  const outcome = { code: '500', success: false, message: 'error' };
  expect(DtoToPaymentPayload(outcome)).toEqual({ ...outcome, code: 500 });
  expect(DtoToPaymentPayload({ code: 500, success: false })).toEqual({});
  expect(DtoToPaymentPayload(undefined)).toEqual({});
});

test.each([
  [
    { nombre: true, activo: 'TRUE' },
    { nombre: 'true', activo: true },
  ],
  [
    { nombre: 7, activo: 0 },
    { nombre: '7', activo: false },
  ],
])('truth values and texts are converted: %j', (data, expected) => {
  const read = reader(envelope(object({ nombre: text, activo: flag })));
  expect(read({ code: 200, success: 1, data })).toMatchObject({ success: true, data: expected });
});

test('a list is no record, not even one whose fields are all optional', () => {
  const bill = record({ total: number });
  expect(() => reader(bill)([])).toThrow(RequestError);
  expect(() => reader(lenient(bill))([])).toThrow(RequestError);
  expect(reader(lenient(object({ factura: bill })))({ factura: [] })).toEqual({ factura: null });
});

test('a lenient reader loses the odd field or entry, and fails when no entry is left', () => {
  const read = reader(lenient(list(object({ id: neededText, edad: number }))));
  expect(read([{ id: 1, edad: 'x' }, { edad: 3 }, null])).toEqual([{ id: '1', edad: null }]);
  expect(read([])).toEqual([]);
  expect(() => read([{ edad: 3 }])).toThrow(RequestError);
});

test('a field that tells absence from null does so for a lenient reader too', () => {
  const read = reader(lenient(list(object({ code: textIfSent }))));
  const codes = read([{}, { code: null }, { code: 15 }, { code: [] }])?.map(({ code }) => code);
  expect(codes).toEqual([undefined, null, '15', undefined]);
});

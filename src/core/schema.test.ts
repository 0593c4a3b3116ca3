import * as v from 'valibot';
import { errorMessage, noConnection, RequestError } from './answer';
import { DtoToPaymentPayload, envelope, list, neededText, number, reader } from './schema';

const read = reader(envelope(v.object({ nombre: neededText, edad: number, citas: list(v.string()) })));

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

import { noConnection, RequestError, somethingWrong } from './answer';
import { fetchWithTimeout, HttpClient, timeIsUp } from './http';
import { urlFetch } from './requests';
import { Constant } from './settings';

const fetched = jest.fn();
const answers = (status: number, body: unknown) =>
  fetched.mockResolvedValue({ status, text: async () => (typeof body === 'string' ? body : JSON.stringify(body)) });
const http = new HttpClient();
const logged = jest.spyOn(console, 'debug').mockImplementation(() => {});

beforeEach(() => {
  globalThis.fetch = fetched;
  Constant.baseNewURI = 'https://digital/v1';
});
afterEach(() => jest.useRealTimers());

const json = { 'Content-Type': 'application/json' };
const as = (Authorization: string) => ({ ...json, Authorization });
const form = new FormData();

const cases: [() => Promise<unknown>, string, object][] = [
  [() => http.get('perfil/tipos'), 'GET perfil/tipos?canalOrigen=APP_QTA', { headers: json }],
  [() => http.get('a?b=1', true, 'me'), 'GET a?b=1&canalOrigen=APP_QTA', { headers: as('Bearer me') }],
  [() => http.get2('a?b=1', true, ''), 'GET a?b=1', { headers: json }],
  [() => http.get2('a?b=1', null, null, 'APP_QTB'), 'GET a?b=1&canalOrigen=APP_QTB', { headers: json }],
  [() => http.post('a', { b: 1 }), 'POST a', { headers: json, body: '{"b":1}' }],
  [() => http.post('a', {}, 'me', 'APP_QTA'), 'POST a?canalOrigen=APP_QTA', { headers: as('Basic me'), body: '{}' }],
  [() => http.post2('a', form), 'POST a', { headers: undefined, body: form }],
  [() => http.put2('a', null, 'APP_QTA'), 'PUT a?canalOrigen=APP_QTA', { headers: json, body: undefined }],
  [() => http.put3('a?b=1', true, [], '', 'APP_QTA'), 'PUT a?b=1&canalOrigen=APP_QTA', { headers: json, body: '[]' }],
  [() => http.delete('a'), 'DELETE a?canalOrigen=APP_QTA', { headers: json }],
  [() => http.delete('a', null, ''), 'DELETE a', { headers: json }],
];

test.each(cases.map(([send, line, sent]) => ({ send, line, sent })))('$line', async ({ send, line, sent }) => {
  answers(200, { code: 200 });
  await expect(send()).resolves.toEqual({ code: 200 });
  const [address, init] = fetched.mock.lastCall;
  expect(`${init.method} ${address}`).toBe(line.replace(' ', ' https://digital/v1/'));
  expect(init).toMatchObject(sent);
});

test('the console sees neither bodies nor query values', async () => {
  answers(200, {});
  await http.put3('pago?tarjeta=4111', true, { clave: 'abc' }, 'me', 'APP_QTA');
  expect(logged.mock.calls).toEqual([['PUT https://digital/v1/pago']]);
});

test('a refusal brings the words and the whole answer of the server', async () => {
  const refusal = { code: 500, success: false, message: 'No hay turnos', data: null };
  answers(500, refusal);
  await expect(http.get('a')).rejects.toMatchObject({ message: 'No hay turnos', answer: refusal });
  await expect(http.delete('a')).rejects.toMatchObject({ message: 'ERROR: No hay turnos', answer: refusal });
  answers(502, '<html>');
  await expect(http.get('a')).rejects.toMatchObject({ answer: null });
});

test('who gets no answer hears of the connection, reads after 30 seconds and writes after 90', async () => {
  fetched.mockRejectedValue(new TypeError('Network request failed'));
  await expect(http.get('a')).rejects.toEqual(new RequestError(noConnection));

  jest.useFakeTimers();
  fetched.mockImplementation((_, { signal }) => new Promise((_, fail) => signal.addEventListener('abort', fail)));
  const ended = jest.fn();
  const both = [http.get('a'), http.post('a')].map((asked, place) => asked.catch(() => ended(place)));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(ended.mock.calls).toEqual([[0]]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ended.mock.calls).toEqual([[0], [1]]);
  await Promise.all(both);
});

test.each([
  [502, { message: 'Bad Gateway' }, noConnection],
  [504, { code: 504, success: false, message: 'Endpoint request timed out' }, noConnection],
  [500, { status: 500, message: '' }, somethingWrong],
  [503, { message: 'Service Unavailable' }, somethingWrong],
])('status %i with %j is no answer of the backend, on either layer', async (status, body, message) => {
  answers(status, body);
  await expect(http.post('a')).rejects.toMatchObject({ message, answer: null });
  await expect(urlFetch('a')).resolves.toEqual({ code: 503, status: 'fail', error: message });
});

test('half a body that the time limit has cut short is no answer', async () => {
  fetched.mockImplementation(async (_, { signal }) => ({
    status: 200,
    text: () => new Promise((resolve) => signal.addEventListener('abort', () => resolve('{"co'))),
  }));
  await expect(fetchWithTimeout('a', {}, 'text', 1)).rejects.toEqual(new RequestError(timeIsUp));
});

/** @jest-environment node */
import { dataOf } from '@/core/answer';
import { today, writeDay } from '@/core/dates';
import { Constant } from '@/core/settings';
import {
  createReservaLaboratoryNew,
  geocode,
  getAvailabilityDateLaboratoryNew,
  getAvailableCoverageLAboratoryNew,
  getExternalOrdenNew,
} from '@/features/externalOrders/data/calls';
import { paymentBody } from '@/features/externalOrders/payment';
import { testBackend } from '../server/testing';

const { ask, at } = testBackend();
const ana = '0900000001';
/**
 * By default Ana asks for her own orders. The two parameters are separate so that a test can
 * change the patient or the user who asks.
 */
const orders = async (numeroIdentificacion = ana, codigoUsuario = ana) =>
  dataOf(await getExternalOrdenNew({ codigoUsuario, tipoIdentificacion: 2, numeroIdentificacion }))!;
const order = async (code: number) => (await orders()).find((one) => one.codigoSolicitud === code)!;

test('a patient is listed in capitals, and not to a stranger', async () => {
  expect(await orders('ab12')).toEqual([]);
  // The log of requests shows what really reached the server: "ab12" was sent as "AB12". Matching
  // an array also checks its length, so exactly one request was made.
  expect(await (await fetch(`${at().address}/_control/requests`)).json()).toMatchObject([
    { query: { numeroIdentificacion: 'AB12', esExterna: 'S' } },
  ]);
  // Another user asks for Ana's orders and gets an empty list, not an error.
  expect(await orders(ana, '0900000027')).toEqual([]);
});

test('a visit takes its hour, stands among the upcoming appointments, and is reserved only once', async () => {
  // Tomorrow is one day ahead, an odd count, for which the backend offers four hours. The test
  // needs two of them.
  const fecha = writeDay(today().add(1, 'day'));
  const slots = async () =>
    dataOf(await getAvailabilityDateLaboratoryNew({ codigoSolicitud: 615, fecha }))![0]!.horario!;
  const [first, second] = await slots();
  dataOf(await createReservaLaboratoryNew({ codigoSolicitud: 615, ...first, fecha }));

  expect(await slots()).not.toContainEqual(first);
  expect((await order(615)).codigoEstado).toBe('AGE');
  const upcoming = await ask(
    'GET',
    `agenda/citasVigentes?codigoUsuario=${ana}&numeroIdentificacion=${ana}&adicionaSolicitudes=S`,
  );
  expect(upcoming.data).toContainEqual(expect.objectContaining({ codigoSolicitud: '615', fecha, esOrdenExterna: 'S' }));
  // The second hour is still free, so this refusal comes from the order having a visit. The next
  // line turns it round: another order asks for the hour that is taken.
  await expect(createReservaLaboratoryNew({ codigoSolicitud: 615, ...second, fecha })).rejects.toThrow('ya tiene');
  await expect(createReservaLaboratoryNew({ codigoSolicitud: 611, ...first, fecha })).rejects.toThrow('ya no está');
});

test('an order is paid for its own patient; without a word on home service it counts as a visit', async () => {
  const approved = await order(614);
  const start = (idPaciente: string) =>
    ask('POST', 'facturacion/crear_pretransaccion', paymentBody(approved, idPaciente));
  // The order belongs to patient 1001, so the same payment for 1019 is refused.
  expect([(await start('1001')).code, (await start('1019')).code]).toEqual([200, 400]);
  const body = paymentBody({ ...approved, aplicoDomicilio: null }, '1001');
  expect([body.tipoServicio, 'listaOrdenes' in body]).toEqual(['DOMICILIO', false]);
});

// The first address has characters with a meaning of their own in a URL, which must arrive as part
// of the address. The last one has no point on the map, so coverage is not asked and the result
// stays undefined.
test.each([
  ['Calle 3 & Av. 5 #12, Urdesa', 'S'],
  ['manta', 'N'],
  ['ninguna parte', undefined],
])('the coverage at "%s" is %s', async (address, covered) => {
  // Sends the geocoding to the test server instead of the real maps service.
  Constant.mapsApi = `${at().address}/outside/maps/api`;
  const point = await geocode(address);
  const answer =
    point && (await getAvailableCoverageLAboratoryNew({ latitud: point.latitude, longitud: point.longitude }));
  expect(answer?.data.tieneCobertura).toBe(covered);
});

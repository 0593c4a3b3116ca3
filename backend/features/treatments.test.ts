/** @jest-environment node */
import { today, writeDay } from '@/core/dates';
import { DtoToPhysicalTherapyPayload } from '@/features/orders/data/records';
import type { ServiceValuation } from '@/features/treatments/data/records';
import { MyTreatmentsUseCase } from '@/features/treatments/data/useCases';
import { testBackend } from '../server/testing';

const { ask, at } = testBackend();
const treatments = new MyTreatmentsUseCase();
const [ana, luis, eva, sara] = [1001, 1019, 1027, 1050];
const [from, to] = [writeDay(today().subtract(1, 'year')), writeDay(today())];
const fresh = { codigoPreTransaccion: null, canalOrigenDigital: 'APP_QTA' };

const detail = async (code: number) => (await treatments.invokeMyTreatmentDetailsById(code)).data;
const orders = async (query: string) =>
  DtoToPhysicalTherapyPayload(
    await ask('GET', `tratamientos/detallesPorServicio?idPaciente=${ana}&perPage=10&${query}`),
  ).data!;

test.each([
  ['her own', ana, ana, true, [703, 702, 701, 704, 706], [707]],
  ["her son's", ana, luis, true, [705, 708], [709]],
  ["her sister's, without permission", ana, sara, false, [], []],
  ['none', eva, eva, true, [], []],
])('the lists of the last year: %s', async (_, user, patient, allowed, pending, finished) => {
  const pages = [
    (await treatments.invokeMyTreatmentsPending(user, patient, from, to)).data,
    (await treatments.invokeMyTreatmentsDone(user, patient, from, to)).data,
  ];
  expect(pages.map((page) => page.items.map((one) => one.codigoTratamiento))).toEqual([pending, finished]);
  expect(pages.map((page) => page.tienePermisoAdmin)).toEqual([allowed, allowed]);
});

test('the app can read every treatment, and the summary of the home', async () => {
  const all = (await treatments.invokeMyTreatments(ana)).data.items.map((one) => one.codigoTratamiento!);
  const details = await Promise.all([...all, 705, 708, 709].map(detail));
  const cards = new Set(details.flatMap((one) => one.pendientes.map((line) => line.tipoCard)));
  expect([...cards].sort()).toEqual(['AGENDA', 'AGENDA_TERAPIA', 'LAB', 'ODONTOLOGIA', 'RECETAS', 'SESION']);

  const { items } = (await treatments.invokeMyTreatmentsPendingForHome(ana)).data;
  expect(items.map((one) => one.detallesTratamiento.length)).toEqual([2, 2, 2]);
});

test.each(['IMAGENES,PROCEDIMIENTOS', 'TERAPIA', 'LABORATORIO', 'FARMACIA'])(
  '%s has three pages in both tabs',
  async (service) => {
    for (const tab of [
      'estadoTratamiento=PENDIENTE&esDetalleRealizado=N',
      'estadoTratamiento=TODOS&esDetalleRealizado=S',
    ]) {
      const pages = await Promise.all([1, 2, 3].map((page) => orders(`tipoServicio=${service}&${tab}&page=${page}`)));
      const codes = pages.flatMap((page) => page.items.map((one) => one.codigoTratamiento));
      expect(new Set(codes).size).toBe(pages[0]!.cantidadItems);
      expect(codes.length).toBeGreaterThan(20);
    }
  },
);

test('a line follows its appointment', async () => {
  const mammography = async () => (await detail(701)).pendientes.find((one) => one.idOrden === 70105);
  expect(await mammography()).toMatchObject({
    estado: 'AGENDADO',
    esPagada: 'N',
    detalleReserva: { codigoReserva: 521 },
  });
  await ask('PUT', 'agenda/eliminarReserva?codigoReserva=521');
  expect(await mammography()).toMatchObject({ estado: 'PENDIENTE_AGENDAR', detalleReserva: null });
});

test('only a prescription or an outside consultation can be marked as done', async () => {
  const mark = (lineaDetalleTratamiento: number) =>
    ask('PUT', 'tratamientos/detalle_tratamiento_realizado', { codigoTratamiento: 701, lineaDetalleTratamiento });
  expect((await mark(4)).status).toBe(400);
  expect((await mark(2)).status).toBe(200);
  const after = await detail(701);
  expect(after.totalTratamientoRealizados).toBe(4);
  expect(after.realizados[0]).toMatchObject({ lineaDetalleTratamiento: 2, esPagada: 'S' });
});

test('a valuation keeps the quantities chosen before, and refuses more than was ordered', async () => {
  const change = (before: ServiceValuation, name: string, cantidadModificada: number) => {
    const service = before.serviciosIncluyeCompra!.find((one) => one.nemonicoServicio === name)!;
    const { codigoPreTransaccion } = before;
    const body = { ...fresh, ...service, codigoPreTransaccion, esIncremento: false, cantidadModificada };
    return treatments.invokePutMyTreatmentServiceValuation(703, body);
  };
  const whole = (await treatments.invokeMyTreatmentServiceValuation(703, fresh)).data;
  expect(whole).toMatchObject({ valorNormal: 200, valorPromocion: 170 });
  const fewer = (await change(whole, 'THERAPY', 1)).data;
  expect((await change(fewer, 'LABORATORY', 0)).data).toMatchObject({ valorNormal: 80, valorPromocion: 68 });
  await expect(change(fewer, 'THERAPY', 4)).rejects.toThrow('Esta cantidad no está disponible.');
});

test('reads carry the channel last, and writes carry none', async () => {
  await treatments.invokeMyTreatmentDetailsById(701);
  await treatments.invokeMyTreatmentServiceValuation(701, fresh);
  const seen: { query: object; body: unknown }[] = await (await fetch(`${at().address}/_control/requests`)).json();
  expect(seen.map(({ query }) => Object.entries(query))).toEqual([
    [
      ['codigoRastreo', ''],
      ['tipoFlujo', ''],
      ['canalOrigen', 'APP_QTA'],
    ],
    [],
  ]);
  expect(seen[1]!.body).toEqual(fresh);
});

/** @jest-environment node */
import { dataOf } from '@/core/answer';
import { Constant } from '@/core/settings';
import type { OrderTreatment, TreatmentsByServicesParams } from '@/features/orders/data/records';
import { PhysicalTherapyRepository } from '@/features/orders/data/useCases';
import { doneRecordOf } from '@/features/orders/lineRequests';
import { MedicalRecipeUseCase, UpdateMedicalRecipeUseCase } from '@/features/prescriptions/data/useCases';
import { testBackend } from '../server/testing';

const backend = testBackend();

/**
 * The parameters of the pending tab of prescriptions. Each test spreads its own changes over them.
 */
const pending: TreatmentsByServicesParams = {
  idPaciente: 1001,
  idPacienteFiltrar: '1001',
  codigoEmpresa: 1,
  page: 1,
  perPage: 10,
  esResumen: 'N',
  tipoServicio: 'FARMACIA',
  cantidadDetalles: '',
  aplicaNuevoControl: true,
  plataforma: 'ANDROID',
  tieneResultados: '',
  version: '',
  estadoTratamiento: 'PENDIENTE',
  esDetalleRealizado: 'N',
};
/**
 * Spread over pending, these two fields turn it into the other tab.
 */
const completed = { estadoTratamiento: 'TODOS', esDetalleRealizado: 'S' };
const read = async (params: Partial<TreatmentsByServicesParams> = {}) =>
  dataOf(await PhysicalTherapyRepository.getPhysicalTherapy$({ ...pending, ...params }))!;
/**
 * Flattens the lines of a page of treatments; a treatment without details adds none.
 */
const linesOf = (items: OrderTreatment[]) => items.flatMap((one) => one.detallesTratamiento ?? []);

test('a page is asked with the query that the servers expect, letter for letter', async () => {
  // The spy still lets the request through, so the call is recorded and answered as usual.
  const sent = jest.spyOn(globalThis, 'fetch');
  await PhysicalTherapyRepository.getPhysicalTherapy$(
    { ...pending, tipoServicio: 'IMAGENES,PROCEDIMIENTOS', fechaInicio: '01/02/2026', fechaFin: '' },
    '',
    'agenda/tratamiento/imagenes',
  );
  // Compares the text after the question mark, so order and encoding count too. The slashes of the
  // dates are sent as %2F, while the commas in tipoServicio and the slashes in tipoFlujo stay as
  // they are. The version comes from Constant.appVersion.
  expect(String(sent.mock.calls[0]![0]).split('?')[1]).toBe(
    'idPaciente=1001&estadoTratamiento=PENDIENTE&fechaInicio=01%2F02%2F2026&fechaFin=&page=1&perPage=10&codigoEmpresa=1' +
      '&idPacienteFiltrar=1001&esDetalleRealizado=N&esResumen=N&cantidadDetalles=&tipoServicio=IMAGENES,PROCEDIMIENTOS' +
      `&tieneResultados=&plataforma=ANDROID&version=${Constant.appVersion}&aplicaNuevoControl=true` +
      '&tipoFlujo=agenda/tratamiento/imagenes&canalOrigen=APP_QTA',
  );
  // Puts the real fetch back, so the spy doesn't outlast this test.
  sent.mockRestore();
});

test.each(['IMAGENES,PROCEDIMIENTOS', 'TERAPIA', 'LABORATORIO', 'FARMACIA'])(
  'both tabs of %s have three pages that the app can read, and no treatment twice',
  async (tipoServicio) => {
    for (const tab of [{}, completed]) {
      const pages = await Promise.all([1, 2, 3].map((page) => read({ ...tab, tipoServicio, page })));
      const codes = new Set(pages.flatMap(({ items }) => items.map((one) => one.codigoTratamiento)));
      // The distinct codes of the three pages must equal the total that the first page announces.
      // A treatment given twice, or one left off the pages, would make the set smaller.
      expect(codes.size).toBe(pages[0]!.cantidadItems);
      // With ten to a page, more than 20 means that the third page holds something too.
      expect(codes.size).toBeGreaterThan(20);
    }
  },
);

test('the link of a video call does not make a page unreadable', async () => {
  const links = linesOf((await read({ tipoServicio: 'CONSULTA' })).items).map(
    (one) => one.detalleReserva?.idTeleconsulta,
  );
  // The link belongs to one of the lines on the page; reading it through the app's own repository
  // shows that the page was accepted.
  expect(links).toContainEqual(expect.stringContaining('/videoconsulta/522'));
});

test('a prescription bought elsewhere moves to those bought, with its medicines', async () => {
  // Takes whatever line comes first and remembers it, since the next step removes it from this
  // tab.
  const line = linesOf((await read()).items)[0]!;
  dataOf(
    await new UpdateMedicalRecipeUseCase().invokeUpdateMedicalrecipe(doneRecordOf(line, 1001, '01/02/2026 10:00:00')),
  );

  const prescriptions = async (tab: object) => linesOf((await read(tab)).items).map((one) => one.secuenciaReceta);
  // Checks both tabs: the line must leave the pending one as well as appear in the completed one.
  expect(await prescriptions({})).not.toContain(line.secuenciaReceta);
  expect(await prescriptions(completed)).toContain(line.secuenciaReceta);
  // The medicines are still found by the same secuenciaReceta after the move.
  const medicines = await new MedicalRecipeUseCase().invokeMedicalrecipe({ secuenciaReceta: line.secuenciaReceta });
  expect(dataOf(medicines)).toMatchObject([{ denominacion: 'IBUPROFENO', cantidad: 15 }]);
});

test('an order that is no prescription has no medicines', async () => {
  // Asked of the backend directly, so the bare 404 can be seen.
  expect(await backend.ask('GET', 'recetas/detallereceta?codigoReceta=70104')).toMatchObject({ code: 404 });
});

/** @jest-environment node */
import { today, writeDay } from '@/core/dates';
import { DtoToDetailPackagePayload, type GetPackagesParams } from '@/features/packages/data/records';
import { PromotionsUseCase } from '@/features/packages/data/useCases';
import { testBackend } from '../server/testing';

const { ask, at } = testBackend();
const packages = new PromotionsUseCase();

/**
 * These are the numeric patient ids that the package calls take; the booking request further down
 * identifies Ana by her document number instead.
 */
const [ana, luis, eva, sara] = [1001, 1019, 1027, 1050];
/**
 * Asks as Ana unless more names another patient, since it is spread last.
 */
const list = async (tipoFiltro: GetPackagesParams['tipoFiltro'], more: Partial<GetPackagesParams> = {}) =>
  (await packages.invokeGetPackages({ codigoEmpresa: 1, tipoFiltro, idPaciente: ana, ...more })).data!;
/**
 * Returns codigoPaquete, the code of the offer. The detail and archive calls take
 * secuenciaPaquetePaciente, the number of one purchase, so 804 and 8 may speak of the same
 * package.
 */
const codes = async (...args: Parameters<typeof list>) => (await list(...args)).items.map((one) => one.codigoPaquete);
const detail = async (secuenciaPaquetePaciente: number) =>
  (await packages.invokeGetDetailsPackage({ codigoEmpresa: 1, secuenciaPaquetePaciente }, null)).data!;

test('the shop is paged, searched and filtered together', async () => {
  // With 24 packages and 20 to a page, the second page holds 4, while the total stays 24.
  expect(await list('POR_ASIGNAR', { page: 2, perPage: 20 })).toMatchObject({
    cantidadItems: 24,
    items: { length: 4 },
  });
  // An empty list of categories doesn't narrow the search. Adding N and PM in the next check drops
  // package 5, so text and category must both match.
  expect(await codes('POR_ASIGNAR', { buscarPorPromocion: 'dental', categoria: [] })).toEqual([5, 13, 22]);
  expect(await codes('POR_ASIGNAR', { buscarPorPromocion: 'dental', categoria: ['N', 'PM'] })).toEqual([13, 22]);
  expect(await codes('POR_ASIGNAR', { buscarPorPromocion: 'dental&page=9#' })).toEqual([]);
});

test.each(['SUGERIDOS', 'ASIGNADO'] as const)('%s holds only the patient asked for', async (filter) => {
  const patients = async (more?: Partial<GetPackagesParams>) => [
    ...new Set((await list(filter, more)).items.map((one) => one.idPaciente)),
  ];
  // Without a filter Ana gets her own packages and those of Luis, whom she may see; the Set folds
  // repeated patients into one.
  expect(await patients()).toEqual([ana, luis]);
  expect(await patients({ idPacienteFiltrar: luis })).toEqual([luis]);
  expect(await patients({ idPaciente: eva, idPacienteFiltrar: luis })).toEqual([]);
  // An empty list alone doesn't tell why it is empty. For Sara the permission is false, while Eva,
  // who asks for herself, has permission but no packages.
  expect(await list(filter, { idPacienteFiltrar: sara })).toMatchObject({ tienePermisoAdmin: false, items: [] });
  expect(await list(filter, { idPaciente: eva })).toMatchObject({ tienePermisoAdmin: true, items: [] });
});

test('a booked item holds its one reservation, and is free again when that is cancelled', async () => {
  // Fetches the item again on each call, so that every check sees its state after the latest
  // booking or cancellation.
  const item = async () => (await detail(801)).pendientes![0]!.detalles![0]!;
  const { numeroOrden, lineaDetalleOrden } = await item();
  const day = writeDay(today().add(1, 'day'));
  const doctors = await ask('GET', `agenda/medicos/horarios?codigoEspecialidad=3&fechaSeleccionada=${day}`);
  // The hour is an index into the first doctor's free intervals, not a time of day. The package
  // number and order line tie the reservation to the item.
  const reserve = (hour: number) =>
    ask('POST', 'agenda/reservar', {
      numeroIdentificacion: '0900000001',
      codigoEspecialidad: 3,
      idIntervalos: doctors.data[0].intervalos[hour].idIntervalo,
      secuenciaPaquetePaciente: 801,
      numeroOrden,
      lineaDetalle: lineaDetalleOrden,
    });
  const { data } = await reserve(0);
  // A different interval is asked for, so the refusal comes from the item already having an
  // appointment and not from the slot being taken.
  expect((await reserve(1)).message).toContain('ya tiene una cita');
  expect(await item()).toMatchObject({
    estado: 'Agendada',
    detalleReserva: { codigoReserva: data.codigoReserva, fechaReserva: day },
  });

  // Cancelling the appointment must free the item, with no call to the packages in between.
  await ask('PUT', `agenda/eliminarReserva?codigoReserva=${data.codigoReserva}`);
  expect(await item()).toMatchObject({ estado: 'Disponible', detalleReserva: null });
});

test('the order line of an item keeps what the app has no name for, since it goes back whole', async () => {
  const answer = await ask('GET', 'comercial/detallePaquete?codigoEmpresa=1&secuenciaPaquetePaciente=801');
  // Adds a field that the app's types don't know, then runs the answer through the app's own
  // conversion. The strict comparison below fails if that conversion drops it.
  answer.data.pendientes[0].detalles[0].itemPaquete.codigoSede = 7;
  const { itemPaquete } = DtoToDetailPackagePayload(answer).data!.pendientes![0]!.detalles![0]!;
  expect(itemPaquete).toEqual({ numeroOrden: 80801, lineaDetalle: 1, codigoSede: 7 });
});

test('used items count as done', async () => {
  const { pendientes, realizados } = await detail(802);
  // Each group counts its used items against its total: none of two, and one of three.
  expect(pendientes?.map((group) => group.cantidad)).toEqual(['0 de 2', '1 de 3']);
  expect(realizados).toMatchObject([{ tipoServicio: 'LABORATORIO', verResultados: true }]);
  expect(await codes('REALIZADAS')).toEqual([16]);
});

test('one request archives an expired package and brings it back; one in use is refused', async () => {
  // The same request works both ways; whether it archives or restores depends on the package's
  // present state.
  const toggle = (secuenciaPaquetePaciente: number) => packages.invokePutArchivePackage({ secuenciaPaquetePaciente });
  await toggle(804);
  // Package 8 has left the assigned list and joined 23 among the archived ones.
  expect([await codes('ASIGNADO'), await codes('ARCHIVADAS')]).toEqual([
    [1, 15, 4],
    [8, 23],
  ]);
  await toggle(804);
  // The refusal comes with code 200, so success is what tells it from an accepted request.
  expect(await toggle(801)).toMatchObject({ code: 200, success: false });
  // Shows two things at once: the second toggle brought 8 back, and the refused one took nothing
  // away.
  expect(await codes('ASIGNADO')).toEqual([1, 15, 4, 8]);
});

test('every package and category has a picture of its own', async () => {
  const { data } = await packages.invokeGetPackageCategories();
  const addresses = [
    ...data!.map((one) => one.urlImagenCategoria!),
    ...(await list('POR_ASIGNAR')).items.flatMap((one) => one.urlImagen ?? []),
  ];
  const answers = await Promise.all(addresses.map((address) => fetch(address)));
  // Compares the offending answers with an empty list, so a failure shows which ones they are.
  expect(answers.filter((one) => one.headers.get('Content-Type') !== 'image/png')).toEqual([]);
  // Compares the contents and not the addresses: two addresses that served the same picture would
  // make the Set smaller.
  expect(new Set(await Promise.all(answers.map((one) => one.text()))).size).toBe(addresses.length);
  // The slash is written as %2F because a plain ../ would be folded away by the URL parser before
  // the request reached the picture route.
  expect((await fetch(`${at().address}/outside/imagenes/..%2Fmain.ts`)).status).toBe(404);
});

import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { today, writeDay } from '../src/core/dates';
import { ana, type Backend, eva, expect, expectAccessible, signedIn, test } from './journey';
import {
  answer,
  consent,
  fakeCamera,
  newOrder,
  openCamera,
  openExternalOrders,
  orderCard,
  pickSlot,
} from './steps/externalOrders';
import { payByCard } from './steps/payments';
import { inGuayaquil, leaveAppFor, setPhone } from './steps/phone';
import { expectMarked, press, resend } from './steps/screen';

test.use(inGuayaquil);

const registration = 'domicilio/laboratorio/solicitud';
const perhapsRegistered = 'Es posible que ya hayamos recibido tu orden';
const pdf = { name: 'Orden médica (1).pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7 año') };
const picture = { name: 'año.png', mimeType: 'image/png', buffer: readFileSync('assets/icon.png') };
const digest = ({ buffer }: typeof pdf) => createHash('sha256').update(buffer).digest('hex');

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

const openList = async (page: Page, who = ana) => {
  await signedIn({ page }, who);
  await openExternalOrders(page);
};
const filterBy = async (page: Page, name: RegExp) => {
  await press(page, /^Filtrar/);
  await page.getByRole('radio', { name }).click();
  await press(page, 'Aplicar');
};
const attach = async (page: Page, source: 'PDF' | 'Documentos' | 'Galería', file: typeof pdf | string | null) => {
  await press(page, /Añadir archivos/);
  if (source !== 'PDF') await press(page, 'Imagen');
  const opened = page.waitForEvent('filechooser');
  await press(page, source);
  const chooser = await opened;
  await (file ? chooser.setFiles(file) : chooser.element().dispatchEvent('cancel'));
};
const drag = async (page: Page, x: number, y: number, dx: number, dy: number) => {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + dx, y + dy, { steps: 5 });
  await page.mouse.up();
};
const lastBody = async (backend: Backend, path: string) =>
  (await backend.seen(path, 'POST')).at(-1)?.body as Record<string, unknown>;

test('an order is registered with files from every source, and they arrive as they are', async ({ page, backend }) => {
  await page.addInitScript(fakeCamera);
  await openList(page);
  await setPhone(page, { permissions: { camera: { answer: 'granted' } } });
  await newOrder(page, 'No', /^Luis Paz Ruiz/);
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(['Plan Familiar', 'Ninguno', 'Cancelar']);
  await press(page, 'Plan Familiar');
  await expect(page.getByRole('dialog', { name: 'Halbo necesita:' })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Entendido');
  await field(page, 'Teléfono').fill('099123456');
  await press(page, 'Siguiente');
  await answer(
    page,
    /Debes agregar al menos 1 archivo.*Campo email es requerido.*Campo teléfono debe tener 10 digitos/,
  );
  await expectMarked(page, ['Añadir archivos', 'Email', 'Teléfono']);
  await field(page, 'Teléfono').press('End');
  await field(page, 'Teléfono').pressSequentially('x78');
  await expect(field(page, 'Teléfono')).toHaveValue('0991234567');
  await field(page, 'Teléfono').fill('099 123 4567');
  await expect(field(page, 'Teléfono')).toHaveValue('0991234567');
  await field(page, 'Email').fill('luis@example.com');
  await expectMarked(page, ['Añadir archivos']);

  await attach(page, 'PDF', pdf);
  await attach(page, 'Documentos', picture);
  await expect(page.getByRole('img', { name: 'Tu orden' })).toBeVisible();
  await answer(page, 'Recortar imagen');

  await attach(page, 'Galería', { ...picture, name: 'recorte.jpg', mimeType: 'image/jpeg' });
  await expect(page.getByRole('img', { name: 'Tu orden' })).toBeVisible();
  const corner = page.getByLabel('esquina inferior derecha');
  await corner.hover();
  const box = (await corner.boundingBox())!;
  await drag(page, box.x + 22, box.y + 22, -90, -60);
  await expectAccessible(page);
  await answer(page, 'Recortar imagen');

  await attach(page, 'PDF', { ...pdf, name: 'sobra.pdf' });
  await openCamera(page);
  await expect.poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.readyState)).toBe(4);
  await expectAccessible(page);
  await press(page, 'Tomar foto');
  const redAtUpperLeft = await page.getByRole('img', { name: 'Tu orden' }).evaluate(async (photo: HTMLImageElement) => {
    await photo.decode();
    const pen = document.createElement('canvas').getContext('2d')!;
    pen.drawImage(photo, 0, 0);
    return pen.getImageData(20, 20, 1, 1).data[0];
  });
  expect(redAtUpperLeft).toBeGreaterThan(200);
  await answer(page, 'Recortar imagen');

  await expect(button(page, /Añadir archivos/)).toBeDisabled();
  await expectAccessible(page);
  await press(page, 'Quitar sobra.pdf');
  await expect(button(page, /Añadir archivos/)).toBeEnabled();

  await backend.refuse(registration, 'No pudimos guardar tu orden.', { status: 200 });
  await press(page, 'Siguiente');
  await answer(page, 'No pudimos guardar tu orden.');
  await backend.holding({ path: registration, drop: true }, () => button(page, 'Siguiente').dblclick());
  await answer(page, 'No se ha podido conectar');
  await press(page, 'Siguiente');
  await resend(page, perhapsRegistered, 'Enviar de nuevo');
  expect((await backend.seen('listaSolicitudes')).at(-1)?.query).toMatchObject({
    codigoUsuario: '0900000001',
    tipoIdentificacion: '2',
    numeroIdentificacion: '0900000019',
  });
  await answer(page, 'Registro exitoso');

  expect(await backend.seen(registration)).toHaveLength(3);
  const { file, ...fields } = await lastBody(backend, registration);
  expect(Object.entries(fields).map((pair) => pair.join('='))).toEqual([
    'tipoIdentificacionPaciente=2',
    'identificacionPaciente=0900000019',
    'nombrePaciente=Luis Paz Ruiz',
    'direccion=Av. 9 de Octubre 100',
    'mail=luis@example.com',
    'telefono=0991234567',
    'referencia=',
    'codigoCiudad=1',
    'latitud=-2.19',
    'longitud=-79.883',
    'esDomicilio=false',
    'codigoConvenio=15',
    'codigoEmpresaConvenio=1',
    'origenInvocacion=APP_EXTERNA',
  ]);
  expect(file).toMatchObject([
    { name: 'Orden_medica__1_.pdf', type: 'application/pdf', sha256: digest(pdf) },
    { name: 'ano.png', type: 'image/png', sha256: digest(picture) },
    { name: 'recorte.jpg', type: 'image/jpeg', sha256: expect.not.stringMatching(digest(picture)) },
    { name: expect.stringMatching(/\.jpg$/), type: 'image/jpg' },
  ]);

  await filterBy(page, /^Luis/);
  await expect(page.getByRole('article').first()).toContainText('Tu orden está siendo validada');
  await newOrder(page, 'No', /^Luis Paz Ruiz/);
  await press(page, 'Plan Familiar');
  await expect(page.getByRole('heading', { name: 'Registrar orden externa' })).toBeVisible();
  await expect(button(page, /^Quitar/)).toHaveCount(0);

  await press(page, 'Atrás');
  await press(page, 'Agregar nuevo paciente');
  await expect(page.getByRole('heading', { name: 'Familia y amigos' })).toBeVisible();
  await expect(page.getByText('Sara Paz').filter({ visible: true })).toBeVisible();
  const readAgain = page.waitForRequest(/perfil\/migrupo/);
  await press(page, 'Atrás');
  await readAgain;

  // Another patient, without an agreement, doesn't get that of the first.
  await backend.refuse('comercial/paciente/convenios', 'No encontramos los convenios.');
  await press(page, /^Sara Paz Gil/);
  await answer(page, 'No encontramos los convenios.');
  await backend.answer({
    path: 'comercial/paciente/convenios',
    body: { code: 200, success: true, message: 'Ok', data: [] },
  });
  await press(page, /^Sara Paz Gil/);
  await expect(field(page, 'Nombre del paciente')).toHaveValue('Sara Paz Gil');
  expect(await field(page, 'Convenio').count()).toBe(0);
});

test('wrong files, cancelled pickers and refusals lose nothing; a lost answer registers nothing twice', async ({
  page,
  backend,
}) => {
  await openList(page, eva);
  await expect(page.getByText('El paciente seleccionado no tiene órdenes disponibles.')).toBeVisible();
  await expectAccessible(page);
  await setPhone(page, { permissions: { location: { answer: 'denied' }, camera: { answer: 'blocked' } } });
  await newOrder(page, 'No', /^Eva Mora Gil/);
  await press(page, 'Entendido');
  await expect(page.getByText('Permisos denegados')).toBeVisible();

  await attach(page, 'PDF', pdf);
  const tooLarge = test.info().outputPath('grande.pdf');
  writeFileSync(tooLarge, Buffer.alloc(8388609));
  for (const [source, file] of [
    ['PDF', tooLarge],
    ['PDF', picture],
    ['Documentos', pdf],
    ['Galería', { ...pdf, name: 'texto.txt', mimeType: 'text/plain' }],
  ] as const) {
    await attach(page, source, file);
    await answer(page, 'Archivo no soportado');
  }
  await attach(page, 'Galería', null);
  await attach(page, 'Documentos', picture);
  await answer(page, 'Recortar imagen', 'Cancelar');
  await openCamera(page);
  await expect(page.getByText('Halbo necesita acceso a tu cámara')).toBeVisible();
  await expectAccessible(page);
  await setPhone(page, { permissions: { camera: { held: true } } });
  await leaveAppFor(page, 0);
  await expect(page.getByText('No pudimos abrir la cámara')).toBeVisible();
  await press(page, 'Volver a mi orden');
  await expect(button(page, /^Quitar/)).toHaveCount(1);

  await backend.answer({ path: registration, carriedOut: true, status: 504, body: { message: 'Gateway Timeout' } });
  await press(page, 'Siguiente');
  await answer(page, 'No se ha podido conectar');
  await press(page, 'Siguiente');
  await answer(page, 'Registro exitoso');
  await expect(page.getByRole('article')).toHaveCount(1);
  expect(await backend.seen(registration)).toMatchObject([
    { body: { latitud: '-2.1446093', longitud: '-79.8991386', codigoConvenio: '0', codigoEmpresaConvenio: '0' } },
  ]);
});

test('an order that arrived unanswered is no success for what was changed since, and none is repeated unasked', async ({
  page,
  backend,
}) => {
  const start = async () => {
    await newOrder(page, 'No', /^Eva Mora Gil/);
    await attach(page, 'PDF', pdf);
  };
  await openList(page, eva);
  await setPhone(page, { permissions: { camera: { held: true } } });
  await start();
  await backend.answer({ path: registration, carriedOut: true, drop: true }, { path: registration, drop: true });
  await press(page, 'Siguiente');
  await answer(page, perhapsRegistered);

  await backend.answer({ path: 'domicilio/laboratorio/listaSolicitudes', drop: true });
  await press(page, 'Siguiente');
  await resend(page, perhapsRegistered, 'No enviar');

  await attach(page, 'PDF', { ...pdf, name: 'reverso.pdf' });
  await field(page, 'Teléfono').fill('0997654321');
  await press(page, 'Siguiente');
  await resend(page, 'sin tus últimos cambios', 'Enviar de nuevo');
  await answer(page, 'No se ha podido conectar');
  // The one order in the list is still the first.
  await press(page, 'Siguiente');
  await resend(page, 'sin tus últimos cambios', 'No enviar');

  await press(page, 'Atrás');
  await press(page, 'Atrás');
  await expect(page.getByRole('article')).toHaveCount(1);
  await start();
  await press(page, 'Siguiente');
  await resend(page, perhapsRegistered, 'Enviar de nuevo');
  await answer(page, 'Registro exitoso');
  expect(await backend.seen(registration)).toHaveLength(3);
});

test('an order for the home goes with the point under the pin', async ({ page, backend }) => {
  await openList(page);
  await newOrder(page, 'Si', /^Ana Ruiz Mora/);
  await answer(page, 'Convenios:', 'Plan Anterior');
  await answer(page, 'Tu plan ya no está vigente.');
  await expectAccessible(page);
  await press(page, /^Ana Ruiz Mora/);
  await press(page, 'Plan Familiar');
  await press(page, /Guayaquil/);
  await page.getByRole('dialog').getByText('Samborondón').click();
  await press(page, 'Siguiente');
  await answer(page, 'Campo referencia es requerido');
  await expectMarked(page, ['Referencias']);
  await field(page, 'Referencias').fill('Casa azul');
  await field(page, 'Dirección').fill('Víctor Emilio Estrada 500');
  await field(page, 'Teléfono').fill('0997654321');
  await field(page, 'Email').fill('casa@example.com');

  const search = async (text: string) => {
    await field(page, 'Buscar en el mapa').fill(text);
    const answered = page.waitForResponse(/geocode.*Ecuador/);
    await press(page, 'Buscar');
    await (await answered).finished();
  };
  await search('Manta');
  await press(page, 'Siguiente');
  await answer(page, 'Aún no llegamos a esta zona');
  await search('ninguna parte');
  await expect(page.getByText('No encontramos esa dirección')).toBeVisible();
  await search('Urdesa');
  const map = page.getByRole('region', { name: 'Mapa' });
  await map.hover();
  await expectAccessible(page);
  const box = (await map.boundingBox())!;
  await drag(page, box.x + 150, box.y + 150, 100, 0);
  await press(page, 'Siguiente');

  await answer(page, 'Halbo necesita:', 'Entendido');
  const { latitud, longitud } = (await backend.seen('coberturaServicio')).at(-1)!.query;
  expect(Number(latitud)).toBeCloseTo(-2.1672, 3);
  expect(Number(longitud)).toBeLessThan(-79.9105);
  await expect(field(page, 'Email')).not.toBeEditable();
  await attach(page, 'PDF', pdf);
  await press(page, 'Siguiente');
  await answer(page, 'Registro exitoso');
  expect(await lastBody(backend, registration)).toMatchObject({
    direccion: 'Víctor Emilio Estrada 500',
    mail: 'casa@example.com',
    telefono: '0997654321',
    referencia: 'Casa azul',
    codigoCiudad: '902',
    latitud,
    longitud,
    esDomicilio: 'true',
  });
  await expect(page.getByRole('heading', { name: 'Mis órdenes externas' })).toBeVisible();
});

test('the address can be given without position and without geocoding, once the map has been moved', async ({
  page,
  backend,
}) => {
  await openList(page, eva);
  await setPhone(page, { permissions: { location: { answer: 'denied' } } });
  await backend.answer({ path: '/outside/maps/api', drop: true, times: 9 });
  await newOrder(page, 'Si', /^Eva Mora Gil/);
  await answer(page, 'Halbo necesita acceso a tu ubicación', 'Entendido');
  await expect(page.getByText('No se ha podido obtener la ubicación')).toBeVisible();
  await expect(button(page, /Guayaquil/)).toBeVisible();
  await field(page, 'Referencias').fill('Casa azul');
  await press(page, 'Siguiente');
  await answer(page, 'Mueve el mapa');
  await press(page, 'Acercar');
  await press(page, 'Siguiente');
  await answer(page, 'Mueve el mapa');
  expect(await backend.seen('coberturaServicio')).toEqual([]);

  const map = page.getByRole('region', { name: 'Mapa' });
  await map.hover();
  const box = (await map.boundingBox())!;
  await drag(page, box.x + 150, box.y + 150, 0, -5);
  await expect(button(page, 'Ir a mi ubicación')).toBeHidden();
  await setPhone(page, { permissions: { location: { held: true } } });
  await leaveAppFor(page, 0);
  await expect(button(page, 'Ir a mi ubicación')).toBeVisible();
  await press(page, 'Siguiente');
  await answer(page, 'Halbo necesita:', 'Entendido');

  await press(page, 'Atrás');
  const closer = page.waitForRequest(/maps\/tiles\/1\d\//);
  await press(page, 'Ir a mi ubicación');
  await closer;
  await press(page, 'Siguiente');
  await expect
    .poll(async () => (await backend.seen('coberturaServicio')).at(-1)?.query)
    .toMatchObject({ latitud: '-2.19', longitud: '-79.883' });
});

test("the list shows one patient's orders, and an approved one is paid for him", async ({ page, backend }) => {
  await openList(page);
  await expect(orderCard(page, 616)).toContainText('En revisión');
  expect(await orderCard(page, 616).getByRole('button').count()).toBe(0);
  await expectAccessible(page);
  await orderCard(page, 612).getByRole('button', { name: 'Informacion' }).click();
  await answer(page, 'en la caja de cualquier central', 'Entiendo');

  await page.route(/listaSolicitudes/, (route) => route.abort());
  await filterBy(page, /^Luis/);
  await expect(page.getByRole('alert')).toContainText('No se ha podido conectar');
  await expect(page.getByRole('article')).toHaveCount(0);
  await expectAccessible(page);
  await page.unroute(/listaSolicitudes/);
  await press(page, /^Filtrar: Luis Paz/);
  await expect(page.getByRole('radio', { name: /^Sara/ })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Aplicar');

  await backend.refuse('facturacion/crear_pretransaccion', 'Inténtalo más tarde.');
  await orderCard(page, 618).getByRole('button', { name: 'Pagar' }).click();
  await answer(page, 'Inténtalo más tarde.');
  await orderCard(page, 618).getByRole('button', { name: 'Pagar' }).click();
  await payByCard(page);
  await expect(page.getByRole('heading', { name: 'Pago exitoso' })).toBeVisible();
  expect(await lastBody(backend, 'crear_pretransaccion')).toMatchObject({
    idPaciente: '1019',
    tipoServicio: 'ORDEN',
    tipoSolicitud: 'LAB',
    codigoSolicitud: 618,
    listaOrdenes: [{ nombreExamen: 'EXAMEN DE ORINA', lineaDetalle: 1 }],
  });

  await page.getByRole('button', { name: /inicio/i }).click();
  await openExternalOrders(page);
  await expect(orderCard(page, 616)).toBeVisible();
  await filterBy(page, /^Luis/);
  await expect(orderCard(page, 618)).toContainText('Pagada');
  await press(page, /^Filtrar/);
  const asked = (await backend.seen('listaSolicitudes')).length;
  await press(page, 'Limpiar filtros');
  await expect(orderCard(page, 616)).toBeVisible();
  expect(await backend.seen('listaSolicitudes')).toHaveLength(asked + 1);
  await orderCard(page, 614).getByRole('button', { name: 'Pagar' }).click();
  await expect(page.getByRole('heading', { name: 'Datos de facturación' })).toBeVisible();
});

const dayAhead = (days: number) => today().add(days, 'day');
const pickDay = async (page: Page, days: number) => {
  const day = button(page, dayAhead(days).format('dddd D [de] MMMM'));
  await press(page, 'Ver todo el mes');
  await expect(button(page, 'Mes siguiente')).toBeVisible();
  if (!(await day.isVisible())) await press(page, 'Mes siguiente');
  await day.click();
};

test('a visit is reserved once, however often its payment fails to start', async ({ page, backend }) => {
  await openList(page);
  await backend.refuse('domicilio/laboratorio/preparacionPrevia', 'No hay servicio.'); // read again as they are opened
  await orderCard(page, 615).getByRole('button', { name: 'Solicitar' }).click();
  await press(page, 'Agendar servicio');
  await answer(page, 'Debes aceptar las recomendaciones para los exámenes');
  await press(page, 'Recomendaciones para el examen');
  await answer(page, /ayuno de 12 horas/i, 'Ok');
  await consent(page);
  await expectAccessible(page);

  const late = page.waitForResponse((response) => response.url().includes(`fecha=${writeDay(dayAhead(3))}`));
  const asked = page.waitForRequest(/disponibilidad/);
  await backend.holding({ path: 'domicilio/laboratorio/disponibilidad' }, async () => {
    await pickDay(page, 3);
    await asked;
    await pickDay(page, 6);
  });
  await late;
  await expect(page.getByText('No hay horarios disponibles para este día')).toBeVisible();
  await expect(button(page, 'Agendar servicio')).toBeHidden();
  await expectAccessible(page);
  await pickDay(page, 8);
  await press(page, 'Agendar servicio');
  await expectAccessible(page);
  await answer(page, 'Horarios:', '10:00 - 11:00');
  expect((await backend.seen('laboratorio/disponibilidad'))[0]?.query).toMatchObject({
    latitud: '-2.1895',
    longitud: '-79.8865',
    codigoZona: '1',
    codigoSolicitud: '615',
  });
  const chosenDay = new RegExp(dayAhead(8).format('^dddd, DD [de] MMMM YYYY$'), 'i');
  await expect(field(page, 'Fecha de atención')).toHaveValue(chosenDay);

  await backend.answer({
    path: 'domicilio/laboratorio/reserva',
    body: { code: 200, success: false, message: 'Sin cupo.' },
  });
  await press(page, 'Confirmar y pagar');
  await answer(page, 'Sin cupo.');
  expect(await backend.seen('crear_pretransaccion')).toEqual([]);
  await backend.holding({ path: 'facturacion/crear_pretransaccion', drop: true }, () =>
    button(page, 'Confirmar y pagar').dblclick(),
  );
  await answer(page, 'No se ha podido conectar');

  await press(page, 'Atrás');
  await press(page, 'Agendar servicio');
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(['07:00 - 08:00', '11:00 - 12:00', 'Cancelar']);
  await press(page, 'Cancelar');
  await pickDay(page, 10);
  await expect(page.getByRole('alert')).toContainText('La agenda de este día está cerrada');
  await pickDay(page, 11);
  await pickSlot(page, '06:00 - 07:00');
  await expect(field(page, 'Fecha de atención')).toHaveValue(chosenDay);
  await expect(field(page, 'Horario de llegada')).toHaveValue('10:00 - 11:00');
  await expectAccessible(page);
  await press(page, 'Confirmar y pagar');
  await payByCard(page);
  await expect(page.getByRole('heading', { name: 'Pago exitoso' })).toBeVisible();
  expect(await backend.seen('laboratorio/reserva')).toHaveLength(2);
  expect(await lastBody(backend, 'laboratorio/reserva')).toEqual({
    codigoSolicitud: 615,
    codigoProfesional: 301,
    codigoZona: 1,
    codigoPlanificacion: Number(dayAhead(8).format('YYYYMMDD')),
    lineaDetalle: 10,
    fecha: writeDay(dayAhead(8)),
  });
  expect(await lastBody(backend, 'crear_pretransaccion')).toMatchObject({
    idPaciente: '1001',
    tipoServicio: 'DOMICILIO',
    tipoSolicitud: 'LAB',
    codigoSolicitud: 615,
  });
});

test("a visit is paid with its order's own bill, and who goes back from the invoice hears that it stays reserved", async ({
  page,
  backend,
}) => {
  await page.route(/listaSolicitudes/, async (route) => {
    const orders = await (await route.fetch()).text();
    await route.fulfill({ body: orders.replaceAll('"codigoPreTransaccion":null', '"codigoPreTransaccion":77') });
  });
  await openList(page);
  await orderCard(page, 615).getByRole('button', { name: 'Solicitar' }).click();
  await consent(page);
  await pickSlot(page, '07:00 - 08:00');
  await press(page, 'Confirmar y pagar');
  await expect(page.getByRole('heading', { name: 'Datos de facturación' })).toBeVisible();
  expect(await lastBody(backend, 'crear_pretransaccion')).toMatchObject({ codigoPreTransaccion: 77 });
  await page.goBack();
  await expect(page.getByText('La cita sigue reservada. Puedes pagarla desde el inicio.')).toBeVisible();
});

test('a visit that is not paid in the app is only booked; after a lost answer the list is asked first', async ({
  page,
  backend,
}) => {
  await openList(page);
  await orderCard(page, 611).getByRole('button', { name: 'Solicitar' }).click();
  await consent(page);
  await pickSlot(page, '06:00 - 07:00');
  await press(page, 'Confirmar y pagar');
  await answer(page, 'Tu cita ha sido agendada', 'Ok');
  await press(page, 'Confirmar y pagar');
  await answer(page, 'Tu cita ha sido agendada', 'Cancelar');
  expect(await backend.seen('crear_pretransaccion')).toEqual([]);
  await press(page, 'Atrás');
  await press(page, 'Cerrar');
  await expect(orderCard(page, 611)).toContainText('Agendada');

  await orderCard(page, 615).getByRole('button', { name: 'Solicitar' }).click();
  await consent(page);
  await pickSlot(page, '07:00 - 08:00');
  await page.route('**/laboratorio/reserva', (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await press(page, 'Confirmar y pagar');
  await answer(page, 'No se ha podido conectar');
  await press(page, 'Confirmar y pagar');
  await answer(page, 'Revisa la visita en tus próximas citas');
  await press(page, 'Atrás');
  await press(page, 'Cerrar');

  await filterBy(page, /^Sara/);
  await orderCard(page, 617).getByRole('button', { name: 'Solicitar' }).click();
  await consent(page);
  await pickSlot(page, '08:00 - 09:00');
  await press(page, 'Confirmar y pagar');
  await expect(button(page, 'Llamar')).toBeVisible();
  await answer(page, 'Tu seguro debe autorizar estos exámenes', 'Continuar');
  expect(await backend.seen('laboratorio/reserva')).toHaveLength(3);
});

test('while its order stays approved, a second visit is warned of, whether or not the first was answered', async ({
  page,
  backend,
}) => {
  const reserve = async (slot: string) => {
    await orderCard(page, 611).getByRole('button', { name: 'Solicitar' }).click();
    await consent(page);
    await pickSlot(page, slot);
    await press(page, 'Confirmar y pagar');
  };
  await openList(page);
  await backend.allowRepeats();
  await backend.answer({ path: 'domicilio/laboratorio/reserva', carriedOut: true, drop: true });
  await reserve('06:00 - 07:00');
  await answer(page, 'Es posible que tu visita ya esté reservada');
  await press(page, 'Atrás');
  await press(page, 'Cerrar');
  await reserve('07:00 - 08:00');
  await resend(page, 'Es posible que tu visita ya esté reservada', 'Enviar de nuevo');
  await answer(page, 'Tu cita ha sido agendada', 'Ok');
  await press(page, 'Atrás');
  const listed = page.waitForResponse(/listaSolicitudes/);
  await press(page, 'Cerrar');
  await listed;
  await reserve('08:00 - 09:00');
  await resend(page, 'Es posible que tu visita ya esté reservada', 'No enviar');
  expect(await backend.seen('laboratorio/reserva')).toHaveLength(2);
});

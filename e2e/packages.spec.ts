/*
 * Playwright journeys that drive the package shop and the patient's own packages through the
 * browser, from search and purchase to archiving and booking. Each test signs in, then reaches its
 * screen by visible Spanish labels and roles. The `backend` fixture works in both directions: it
 * is told to refuse, drop or hold answers before the press that meets them, and `seen` is read
 * afterwards to check which requests arrived and with what content. The steps of a test share one
 * page and one request record, so expected lengths include the requests of earlier steps.
 */
import type { Page } from '@playwright/test';
import { today, writeDay } from '../src/core/dates';
import { ana, eva, expect, expectAccessible, pullToRefresh, signedIn, test } from './journey';
import { confirmCheckout, pickHour } from './steps/booking';
import { openPackages, pressOn } from './steps/packages';
import { payByCard } from './steps/payments';
import { expectMarked, scrollTo, shown } from './steps/screen';

const api = '/digitales/v1/';
/**
 * Expected word for word in two places, on the page after dropped list requests and in the dialog
 * after an aborted archive request.
 */
const offline = 'No se ha podido conectar con el servidor, revisa tu conexión a internet';

/**
 * A string name matches any part of the accessible name and ignores case, so 'Continuar' also
 * finds 'Continuar $36.00'. A click fails if more than one button matches, which is why some
 * callers pass an anchored pattern.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * The exact match keeps cards apart when one name begins with another, such as 'Consulta
 * Presencial' and 'Consulta Presencial 2'.
 */
const card = (page: Page, name: string) => page.getByRole('article', { name, exact: true });

const filterBy = async (page: Page, name: string) => {
  // The colon in the pattern tells this button from 'Filtrar por categorías' in the shop.
  await button(page, /^Filtrar: /).click();
  await page.getByRole('radio', { name }).click();
  // `count()` reads once without waiting. That is enough here, because the radio just clicked
  // shows that the filter is already open.
  expect(await page.getByText('Elige el rango de fecha').count()).toBe(0); // packages are not filtered by day
  await button(page, 'Aplicar').click();
};

test('the shop is paged, searched and filtered, and only the last search shows', async ({ page, backend }) => {
  await signedIn({ page });
  await openPackages(page, 'Comprar promociones');
  await expect(page.getByRole('group', { name: 'Promociones sugeridas' }).getByRole('button')).toHaveCount(3);
  // Old and new price follow each other without a space in the text content: 150.00 less 20% gives
  // 120.00.
  await expect(button(page, 'Chequeo Integral Mujer')).toContainText(/-20%.*Antes: \$150\.00\$120\.00/);
  await expectAccessible(page);

  await scrollTo(page, button(page, 'Control De Presión'));
  // The drop covers up to nine requests, so the failure outlasts a single attempt; the reset
  // further down is what lets 'Reintentar' succeed.
  await backend.answer({ path: `${api}comercial/paquetes`, drop: true, times: 9 });
  await button(page, 'Cargar más').click();
  await expect(page.getByText(offline)).toBeVisible();
  await backend.reset();
  await button(page, 'Reintentar').click();
  await scrollTo(page, button(page, 'Chequeo Básico'));
  await expect(button(page, 'Cargar más')).toBeHidden();
  // One request for page 2 is expected after the reset: the retry asks again for the page that
  // failed and neither starts over at 1 nor skips to 3.
  expect((await backend.seen('comercial/paquetes')).map(({ query }) => query.page)).toEqual(['2']);
  await expectAccessible(page);

  const search = page.getByPlaceholder('Buscar plan preventivo');
  // The wait has to be registered before typing, since it misses responses that came earlier. It
  // is left without `await` until the newer search is on screen. The closing `&` excludes longer
  // search texts that begin with 'con'.
  const late = page.waitForResponse(/buscarPorPromocion=con&/);
  await backend.holding({ path: `${api}comercial/paquetes` }, async () => {
    await search.pressSequentially('con');
    // The page 2 request is already in the record, so a length of 2 means a search has left and is
    // pending. Replacing the text sooner could leave no older answer to arrive late.
    await expect.poll(async () => (await backend.seen('comercial/paquetes')).length).toBe(2);
    await search.fill('dental');
    await expect(button(page, 'Limpieza Dental')).toHaveText('Limpieza Dental$45.00');
  });
  // `toBeHidden` passes at once for an element that is not there yet, so the old answer must have
  // arrived before its result is checked as absent.
  await late;
  await expect(search).toBeFocused();
  await expect(button(page, 'Control De Diabetes')).toBeHidden();

  await button(page, 'Filtrar por categorías').click();
  // Three categories are picked and the second is taken back, which leaves the two expected in the
  // button label and in `categoria`.
  for (const name of ['Promociones', 'Mujeres', 'Niños', 'Quitar Mujeres']) {
    await page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
  }
  await expectAccessible(page);
  await button(page, 'Aplicar').click();
  await expect(button(page, 'Blanqueamiento Dental')).toBeVisible();
  await expect(button(page, 'Limpieza Dental')).toBeHidden();
  await expect(button(page, 'Promociones,Niños')).toBeVisible();
  // The last request must combine the new categories with the search text typed before and start
  // again at page 1. Query values are compared as strings, and further parameters are tolerated.
  expect((await backend.seen('comercial/paquetes')).at(-1)?.query).toMatchObject({
    tipoFiltro: 'POR_ASIGNAR',
    estaPagado: 'false',
    categoria: 'PM,N',
    page: '1',
    buscarPorPromocion: 'dental',
  });

  await search.fill('zzz');
  await expect(page.getByText('No se encontraron coincidencias para tu búsqueda')).toBeVisible();
  await expectAccessible(page);
  await search.clear();
  await expect(button(page, 'Chequeo Integral Hombre')).toBeVisible();
});

test('a package is bought for a relative, and never shows the contents of another', async ({ page, backend }) => {
  await signedIn({ page });
  await openPackages(page, 'Comprar promociones');
  await page.getByPlaceholder('Buscar plan preventivo').fill('infantil');
  // This first package is opened so that its contents have been loaded once; the next one fails to
  // load, which would reveal leftovers.
  await button(page, 'Oído Y Garganta Infantil').click();
  await expect(page.getByText('CONSULTA DE OTORRINOLARINGOLOGÍA PEDIÁTRICA')).toBeVisible();
  await button(page, 'Atrás').click();

  await backend.refuse(`${api}comercial/detallePaquete`, 'Vuelve a intentarlo.');
  await button(page, /^-10% Sonrisa Dental Infantil Antes/).click();
  await expect(page.getByText('Vuelve a intentarlo.')).toBeVisible();
  // The short text matches a service line of either package, so the contents of the one opened
  // before would be caught here.
  await expect(page.getByText('CONSULTA DE')).toBeHidden();
  await expectAccessible(page);
  await button(page, 'Reintentar').click();
  await expect(page.getByText('CONSULTA DE ODONTOLOGÍA')).toBeVisible();
  // 40.00 less 10% gives 36.00, the same amount the payment button must show later.
  await expect(page.getByText('$40.00$36.00', { exact: true })).toBeVisible();
  await expectAccessible(page);

  await button(page, 'Continuar').click();
  // Choosing the patient is what sends the purchase, so the refusal has to be in place before the
  // name is pressed.
  await backend.refuse(`${api}facturacion/crear_pretransaccion`, 'No podemos cobrar ahora.');
  await button(page, 'Luis Paz Ruiz').click();
  await expect(page.getByRole('dialog')).toContainText('No podemos cobrar ahora.');
  await button(page, 'Aceptar').click();
  // With the answer held, the second click lands while the first request is pending, the moment at
  // which a duplicate purchase could be sent.
  await backend.holding({ path: `${api}facturacion/crear_pretransaccion` }, () =>
    button(page, 'Luis Paz Ruiz').dblclick(),
  );
  await expect(button(page, 'Continuar $36.00')).toBeVisible();
  const purchase = { body: { idPaciente: 1019, tipoServicio: 'PAQUETE', paquete: { codigoPaquete: 13 } } };
  // An array must match in length too: one refused purchase plus one from the double click makes
  // two, and a duplicate would make three.
  expect(await backend.seen('crear_pretransaccion')).toMatchObject([purchase, purchase]);
  await payByCard(page);
  await expect(page.getByText('Promoción comprada')).toBeVisible();
  await button(page, 'Ir a mis promociones').click();
  // The card carries the relative's name, not that of the signed-in buyer.
  await expect(card(page, 'Sonrisa Dental Infantil')).toContainText('Luis Paz Ruiz');
});

test('a suggestion is bought for the patient it was made for', async ({ page, backend }) => {
  await signedIn({ page });
  await openPackages(page, 'Comprar promociones');
  await button(page, 'Ver todas').click();
  await expect(button(page, 'Ideal para: ')).toHaveCount(5);
  await expectAccessible(page);
  await filterBy(page, 'Sara Paz');
  // Choosing a relative without permission shows a message in place of suggestions, and the next
  // step checks that the filter can still be changed from there.
  await expect(page.getByText('No tienes permisos de administrador')).toBeVisible();
  await expectAccessible(page);
  await filterBy(page, 'Luis Paz');
  await expect(button(page, 'Ideal para: Luis')).toHaveCount(3);
  await expect(button(page, 'Ideal para: Ana')).toHaveCount(0);

  await button(page, 'Regreso A Clases').click();
  await backend.refuse(`${api}facturacion/crear_pretransaccion`, 'La promoción se agotó.');
  // No patient is picked on this path: the suggestion already belongs to one, so 'Continuar' sends
  // the purchase directly.
  await button(page, 'Continuar').click();
  await expect(page.getByRole('dialog')).toContainText('La promoción se agotó.');
  await button(page, 'Aceptar').click();
  await backend.holding({ path: `${api}facturacion/crear_pretransaccion` }, () => button(page, 'Continuar').dblclick());
  await payByCard(page);
  await button(page, 'Ir a mis promociones').click();
  await expect(card(page, 'Regreso A Clases')).toContainText('Luis Paz Ruiz');
  // One refused attempt and one from the double click; a third would mean that both clicks bought.
  expect(await backend.seen('crear_pretransaccion')).toHaveLength(2);
});

test('a package is archived and brought back, and told as done only when it was', async ({ page, backend }) => {
  const archive = `${api}comercial/paqueteArchivar`;
  await signedIn({ page });
  await openPackages(page, 'Mis promociones');
  await expect(card(page, 'Piel Sana')).toContainText('| Caducado');
  // The date is worked out from the day of the run, so the expectation does not age.
  await expect(card(page, 'Niño Sano')).toContainText(`Válida hasta ${writeDay(today().add(60, 'day'))}`);
  // The single match also lets the double click below use the button without naming its card.
  await expect(button(page, 'Archivar')).toHaveCount(1);
  await expectAccessible(page);

  // The HTTP status is 200 and the failure is told only by `success: false`, so a check of the
  // status alone would report the package as archived.
  await backend.answer({
    path: archive,
    status: 200,
    body: { code: 200, success: false, message: 'Ahora no se puede.' },
  });
  await pressOn(page, 'Piel Sana', 'Archivar');
  await expect(page.getByRole('dialog')).toContainText('Ahora no se puede.');
  await button(page, 'Aceptar').click();
  await backend.holding({ path: archive }, () => button(page, 'Archivar').dblclick());
  await expect(page.getByText('Promoción archivada.')).toBeVisible();
  await expect(card(page, 'Niño Sano')).toBeVisible();
  await expect(card(page, 'Piel Sana')).toBeHidden();
  expect(await backend.seen('paqueteArchivar')).toHaveLength(2);

  // The answer is lost after the server has acted: a second press would archive it again.
  await page.getByRole('tab', { name: 'Archivadas' }).click();
  await expect(card(page, 'Piel Sana')).toBeVisible();
  await expectAccessible(page);
  // `route.fetch()` lets the request reach the server, and the abort then hides the answer from
  // the page. With `times: 1`, later requests pass untouched.
  await page.route(/paqueteArchivar/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await pressOn(page, 'Piel Sana', 'Desarchivar');
  await expect(page.getByRole('dialog')).toContainText(offline);
  await button(page, 'Aceptar').click();
  await expect(card(page, 'Chequeo Del Viajero')).toBeVisible();
  // The package has left this list although the press was reported as failed, so the list must
  // reflect what the server did and not the error.
  await expect(card(page, 'Piel Sana')).toBeHidden();

  await page.getByRole('tab', { name: 'Realizadas' }).click();
  await expect(card(page, 'Perfil Tiroideo')).toBeVisible();
  await expectAccessible(page);
  // The refusals are set before the filter changes and outlast its first request: the retry in
  // this tab succeeds, while 'Compradas' is still found failed afterwards and needs its own
  // refresh.
  await backend.refuse(`${api}comercial/paquetes`, 'Sin servicio.', { times: 3 });
  await filterBy(page, 'Luis Paz');
  await expect(shown(page, 'Sin servicio.')).toBeVisible();
  // Cards loaded under the previous filter must not remain beside the failure.
  await expect(page.getByRole('article')).toHaveCount(0);
  await expectAccessible(page);
  await button(page, 'Reintentar').click();
  await expect(page.getByText('No tienes promociones realizadas')).toBeVisible();
  await page.getByRole('tab', { name: 'Compradas' }).click();
  await pullToRefresh(shown(page, 'Sin servicio.'));
  // The array form requires exactly one article, so the chosen relative must still be in force
  // after changing tabs and refreshing.
  await expect(page.getByRole('article')).toHaveText([/Niño Sano/]);
  expect((await backend.seen('comercial/paquetes')).at(-1)?.query).toMatchObject({
    tipoFiltro: 'ASIGNADO',
    estaPagado: 'true',
  });
});

test('a service is booked in person without paying again, at a centre of the chosen city', async ({
  page,
  backend,
}) => {
  await signedIn({ page });
  await openPackages(page, 'Mis promociones');
  await pressOn(page, 'Chequeo Integral Mujer', 'Ver promoción');
  await expect(card(page, 'Laboratorio')).toContainText('Realizado: 0 de 3');
  await expectAccessible(page);
  await pressOn(page, 'Laboratorio', 'Ver detalle');
  await expect(card(page, 'Glucosa')).toContainText('Disponible');
  await expectAccessible(page);
  await button(page, 'Ver información').click();
  await expect(page.getByText('No necesitas agendar cita.')).toBeVisible();
  await expect(page.getByText('• Ayuno de 8 a 12 horas.')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Entendido').click();
  await button(page, 'Atrás').click();

  await pressOn(page, 'Consulta De Ginecología', 'Agendar');
  await expect(button(page, 'Central médica*: Halbo Malecón')).toBeVisible();
  await expectAccessible(page);
  // Choosing a city loads its centres, so the refusal must be ready before the city is pressed.
  await backend.refuse(`${api}agenda/centrosmedicos`, 'Sin centrales por ahora.');
  await button(page, 'Ciudad*').click();
  await button(page, 'Samborondón').click();
  await expect(page.getByText('Sin centrales por ahora.')).toBeVisible();
  // The centre preselected for the first city must be gone by now. If it were kept, the form would
  // go on with a centre outside the chosen city.
  await button(page, 'Continuar').click();
  await expect(page.getByRole('dialog', { name: 'Campos obligatorios' })).toContainText('• Central medica');
  await expectAccessible(page);
  await button(page, 'Aceptar').click();
  await expectMarked(page, ['Central médica']);
  await expectAccessible(page);
  await button(page, 'Reintentar').click();
  await button(page, 'Central médica*: Halbo Entre Ríos').click();
  // Anchored at the start to hit the option in the list; the field button holds the same centre at
  // the end of its name.
  await button(page, /^Halbo Entre Ríos/).click();
  await expect(button(page, 'Ciudad*: Samborondón')).toBeVisible();
  await button(page, 'Continuar').click();
  await pickHour(page);
  await expect(button(page, 'Agendar')).toBeVisible(); // and not "Pagar"
  // `count()` does not wait, so it comes after the visible 'Agendar' button has shown that the
  // checkout is drawn.
  expect(await card(page, 'Precio').count()).toBe(0);
  await confirmCheckout(page);
  await button(page, 'Ir al inicio').click();

  // The reservation is sent as already paid with a value of 0, and the empty
  // `crear_pretransaccion` record below confirms that no payment was begun.
  expect(await backend.seen('agenda/reservar')).toMatchObject([
    {
      query: { tipoFlujo: 'agenda/paquetes' },
      body: { secuenciaPaquetePaciente: 801, estaPagada: 'S', valorizacion: 0 },
    },
  ]);
  expect(await backend.seen('crear_pretransaccion')).toEqual([]);
  expect((await backend.seen('detallePaquete'))[0]?.query.tipoFlujo).toBe('/comercial/detallePaquete');
  await openPackages(page, 'Mis promociones');
  await pressOn(page, 'Chequeo Integral Mujer', 'Ver promoción');
  await pressOn(page, 'Consulta De Ginecología', 'Ver detalle');
  await expect(card(page, 'Consulta Presencial')).toContainText(/Agendada.*Halbo Entre Ríos/);
  await button(page, 'Cambiar fecha').click();
  // Moving the appointment starts from the centre that was booked, not from the default seen at
  // the first booking.
  await expect(button(page, 'Central médica*: Halbo Entre Ríos')).toBeVisible();
});

test('a booked service is moved, and used ones count as done', async ({ page, backend }) => {
  await signedIn({ page });
  await openPackages(page, 'Mis promociones');
  await pressOn(page, 'Huesos Fuertes', 'Ver promoción');
  await expect(card(page, 'Terapia Física')).toContainText('Realizado: 1 de 3');
  await expect(card(page, 'Laboratorio')).toContainText('Atendida');
  await pressOn(page, 'Laboratorio', 'Ver detalle');
  await expect(button(page, 'Ver resultados')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Salir').click();

  await pressOn(page, 'Consulta De Traumatología', 'Agendar');
  await expect(card(page, 'Consulta Presencial 2')).toContainText('Agendar');
  await expectAccessible(page);
  await pressOn(page, 'Consulta Presencial 1', 'Cambiar fecha');
  await expect(button(page, 'Central médica*: Halbo Los Ceibos')).toBeVisible();
  await button(page, 'Continuar').click();
  await pickHour(page);
  await confirmCheckout(page);
  await button(page, 'Ir al inicio').click();
  // `codigoReservaCambio` names the reservation being replaced. Together with the different
  // `tipoFlujo` it makes this a move and not a second booking.
  expect(await backend.seen('agenda/reservar')).toMatchObject([
    { query: { tipoFlujo: 'reagenda/paquetes' }, body: { codigoReservaCambio: 531, secuenciaPaquetePaciente: 802 } },
  ]);

  await openPackages(page, 'Mis promociones');
  await pressOn(page, 'Huesos Fuertes', 'Ver promoción');
  await pressOn(page, 'Laboratorio', 'Ver detalle');
  await button(page, 'Ver resultados').click();
  await expect(page.getByText('¿Qué resultados deseas ver?')).toBeVisible();
});

test("a relative's video service is reserved with his own document or not at all", async ({ page, backend }) => {
  await signedIn({ page });
  await openPackages(page, 'Mis promociones');
  await pressOn(page, 'Niño Sano', 'Ver promoción');
  await pressOn(page, 'Consulta De Pediatría', 'Agendar');
  await expect(button(page, 'Central médica*: Halbo')).toBeVisible();
  // The centres are asked for with the relative's id, the same 1019 as in the purchase test, here
  // as a string because it travels in the query.
  expect((await backend.seen('agenda/centrosmedicos'))[0]?.query.idPaciente).toBe('1019');
  await button(page, 'Atrás').click();
  // With an empty family group there is no document to reserve with, so the press must end in a
  // dialog and not fall back on the signed-in patient's.
  await backend.answer({
    path: `${api}perfil/migrupo`,
    status: 200,
    body: { code: 200, success: true, message: 'Ok', data: [] },
  });
  await pressOn(page, 'Videoconsulta De Pediatría', 'Agendar');
  await expect(page.getByRole('dialog')).toContainText('agrega primero a su paciente');
  await button(page, 'Aceptar').click();

  // The same press works now, as the empty group was answered only once. The single reservation
  // expected at the end shows that the first press sent none.
  await pressOn(page, 'Videoconsulta De Pediatría', 'Agendar');
  await pickHour(page, { doctor: 'Zambrano' });
  await expect(page.getByRole('article', { name: 'Detalles de la cita' })).toContainText('Luis Paz');
  await confirmCheckout(page);
  await expect(button(page, /al inicio$/)).toBeVisible();
  expect(await backend.seen('agenda/reservar')).toMatchObject([
    { body: { numeroIdentificacion: '0900000019', esOnline: 'S', secuenciaPaquetePaciente: 803, valorizacion: 0 } },
  ]);
});

test('an image is booked from the inbox, and is not offered again after a lost answer', async ({ page, backend }) => {
  // Used twice, so that the second visit goes back through the inbox and reads the package after
  // the lost answer.
  const openImages = async () => {
    await button(page, 'Notificaciones').click();
    await button(page, 'Tu promoción ya está lista').click();
    await expect(card(page, 'Chequeo Integral Mujer')).toContainText('Ana Ruiz Mora');
    await pressOn(page, 'Imágenes', 'Ver detalle');
  };
  await signedIn({ page });
  await openImages();
  await button(page, 'Ver información').click();
  await expect(page.getByText('• Ven con ropa cómoda')).toBeVisible();
  // The laboratory test shows this sentence, while an image does need an appointment.
  expect(await page.getByText('No necesitas agendar cita.').count()).toBe(0);
  await button(page, 'Entendido').click();
  await pressOn(page, 'Ecografía Mamaria', 'Agendar');
  await expect(button(page, 'Central médica*: Halbo')).toBeVisible();
  await button(page, 'Continuar').click();
  await pickHour(page);
  // The reservation is made on the server but its answer never reaches the page, so the booking
  // looks failed to the patient.
  await page.route(/agenda\/reservar/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await confirmCheckout(page);
  // The button is taken without a name, which works only while the dialog has a single one.
  await page.getByRole('dialog').getByRole('button').click();

  await openImages();
  await expect(card(page, 'Ecografía Mamaria')).toContainText(/Agendada.*Cambiar fecha/);
  // `itemPaquete` ties the reservation to one order line of the package, and the document is the
  // signed-in patient's own.
  expect((await backend.seen('agenda/reservar'))[0]?.body).toMatchObject({
    numeroIdentificacion: ana.identification,
    secuenciaPaquetePaciente: 801,
    itemPaquete: { numeroOrden: 80801, lineaDetalle: 6 },
  });
});

test("a package's therapy is booked without an order of a doctor", async ({ page, backend }) => {
  await signedIn({ page });
  await openPackages(page, 'Mis promociones');
  await pressOn(page, 'Huesos Fuertes', 'Ver promoción');
  await pressOn(page, 'Terapia Física', 'Agendar');
  await pressOn(page, 'Sesión 2', 'Agendar');
  await expect(button(page, 'Central médica*: Halbo')).toBeVisible();
  await button(page, 'Continuar').click();
  await pickHour(page);
  await confirmCheckout(page);
  await expect(button(page, /al inicio$/)).toBeVisible();
  // Here `lineaDetalle` sits directly in the body, whereas the image booking nests it in
  // `itemPaquete`.
  expect(await backend.seen('agenda/reservar')).toMatchObject([
    { body: { secuenciaPaquetePaciente: 802, lineaDetalle: 4, valorizacion: 0 } },
  ]);
});

test('a patient without packages or suggestions is told so', async ({ page }) => {
  // The second argument signs in another patient than the default, one whose lists are empty.
  await signedIn({ page }, eva);
  await openPackages(page, 'Mis promociones');
  await expect(page.getByText('No tienes promociones compradas')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Atrás').click();
  await expectAccessible(page);
  await button(page, 'Comprar promociones').click();
  await expect(page.getByText('Aún no tienes promociones sugeridas')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Ver todas').click();
  // Without `exact`, the earlier message 'Aún no tienes promociones sugeridas' would match too, as
  // it contains this text when case is ignored.
  await expect(page.getByText('No tienes promociones sugeridas', { exact: true })).toBeVisible();
});

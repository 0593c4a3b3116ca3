/*
 * Drives the app in a browser through journeys that cross several features, with the screen steps
 * taken from the helper modules. The shared setup installs the fake camera and signs in, and then
 * each test acts on one screen and checks the effect on another, often the home. Tests that take
 * the backend fixture also check the requests it has recorded. The last test walks one table of
 * screens twice, first as Ana and then as Eva, to compare what each of them gets to see.
 */
import type { Page } from '@playwright/test';
import { ana, enterAccount, eva, expect, signedIn, test } from './journey';
import { card } from './steps/appointments';
import { toSpecialties } from './steps/assistant';
import { confirmCheckout, pickDay, pickHour, toDoctors } from './steps/booking';
import { fillAddress } from './steps/delivery';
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
import { allowHealthSource } from './steps/health';
import { openFromMenu } from './steps/menu';
import { openPackages, pressOn } from './steps/packages';
import { payByCard } from './steps/payments';
import { inGuayaquil, keptSecrets } from './steps/phone';
import { heading, press, shown } from './steps/screen';
import { confirmForm, openTherapies, openTreatment, tick } from './steps/treatments';

// The later key replaces the spread one entirely, so the existing permissions are listed again
// before the camera is added.
test.use({ ...inGuayaquil, permissions: [...inGuayaquil.permissions, 'camera'] });

const tap = (page: Page, name: string) => page.getByRole('button', { name }).click();
/**
 * The exact match keeps a tab whose name merely contains this one from matching too, which would
 * make the click fail as ambiguous.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const payAndGoHome = async (page: Page) => {
  await payByCard(page);
  await press(page, /al inicio$/);
};

// An init script affects only documents loaded after it is added, so the camera is faked before
// signing in.
test.beforeEach(async ({ page }) => {
  await page.addInitScript(fakeCamera);
  await signedIn({ page });
});

test("Luis's appointment is paid and moved; an unpaid one is cancelled, and its hour is free again", async ({
  page,
}) => {
  const wish = { patient: 'Luis Paz' };
  const doctor = 'Mario José Loor Pinto';
  // A locator is looked up anew at each use, so this one follows Luis's card through the move and
  // later matches two cards at once.
  const booked = card(page, 'Cardiología, Luis');
  await toDoctors(page, wish);
  await pickHour(page, { doctor });
  await confirmCheckout(page);
  await payAndGoHome(page);
  await expect(booked).toContainText('Cita Pagada');
  const before = await booked.innerText();

  await press(booked, 'Más opciones');
  await press(page, 'Cambiar fecha de la cita');
  await press(page, 'Continuar');
  await pickHour(page, { doctor, ahead: 2 });
  await confirmCheckout(page);
  // No card is charged here: the payment for the first hour has to carry over to the new one.
  await press(page, /al inicio$/);
  await expect(booked).toContainText('Cita Pagada');
  // The card reads "Cita Pagada" before and after the move, so only a difference in its text shows
  // that the move took effect.
  expect(await booked.innerText()).not.toBe(before);

  const hours = card(page, doctor).getByRole('button', { name: /^\d\d:\d\d - / });
  // Each call walks to the doctors again, so the hours are read afresh after a booking or a
  // deletion.
  const expectFirstHour = async (hour: RegExp) => {
    await toDoctors(page, wish);
    await pickDay(page, 1);
    await expect(hours.first()).toHaveAccessibleName(hour);
  };
  await expectFirstHour(/^15:00/);
  await hours.first().click();
  await confirmCheckout(page);
  // Leaving from the billing screen, with the hour confirmed but not paid, is what creates the
  // pending appointment.
  await expect(heading(page, 'Datos de facturación')).toBeVisible();
  await press(page, 'Atrás');
  // The lookahead accepts any first hour except 15:00: a button starting with 15:30 passes, while
  // an empty list fails because there is no element to name.
  await expectFirstHour(/^(?!15:00)/);

  await tab(page, 'Inicio');
  await press(booked.filter({ hasText: 'Pago Pendiente' }), 'Eliminar cita');
  await press(page, 'Eliminar');
  // An array demands exactly as many elements as it has entries, so this proves both that the
  // pending card is gone and that the paid one remains.
  await expect(booked).toHaveText([/Cita Pagada/]);
  await expectFirstHour(/^15:00/);
});

test('a treatment is bought, and three of its therapies are booked in one pass without paying again', async ({
  page,
  backend,
}) => {
  await openTreatment(page, 'TERAPIA FÍSICA');
  await press(page, 'Ver tratamiento');
  await press(page, 'Comprar');
  await payAndGoHome(page);

  await openTherapies(page);
  await tick(page, 4, 5, 6);
  await press(page, 'Agendar');
  await confirmForm(page);
  // The place in the pass also serves as the value of ahead, giving each therapy a different one.
  // Place 1 expects "1 de 3" and "Continuar"; place 3 expects "3 de 3" and "Revisar".
  for (const place of [1, 2, 3]) {
    await pickHour(page, { ahead: place });
    await expect(shown(page, `${place} de 3`)).toBeVisible();
    await press(page, place < 3 ? 'Continuar' : 'Revisar');
  }
  await expect(card(page, 'Precio')).toContainText('$0.00');
  await confirmCheckout(page);
  await expect(heading(page, 'Agendamiento exitoso')).toBeVisible();
  await press(page, 'Cerrar');
  // The one payment is the purchase of the treatment; a charge for the therapies would make it
  // two.
  expect(await backend.seen('registrar_pago')).toHaveLength(1);

  await openTreatment(page, 'TERAPIA FÍSICA');
  // Therapies 4 to 6 are booked by now, yet the bar must read 2/10: a booking does not count as
  // progress.
  await expect(page.getByRole('progressbar', { name: 'Avance 2/10' })).toBeVisible();
  await press(page.getByRole('article', { name: 'Terapia Física', exact: true }), 'Agendar');
  for (const place of [4, 5, 6]) await expect(card(page, `Terapia Física ${place}`)).toContainText(/Comprado.*07:00/);
  await expect(page.getByRole('checkbox', { name: 'Terapia física 7,' })).toBeEnabled();
});

test('a service of a package just bought is booked, and stands as "Agendada" with its hour', async ({ page }) => {
  const [offer, service] = ['Adolescente Saludable', 'Consulta De Medicina General'];
  await openPackages(page, 'Comprar promociones');
  await page.getByPlaceholder('Buscar plan preventivo').fill('adolescente');
  await tap(page, offer);
  await press(page, 'Continuar');
  await tap(page, 'Luis Paz Ruiz');
  await payByCard(page);
  await press(page, 'Ir a mis promociones');

  await pressOn(page, offer, 'Ver promoción');
  await pressOn(page, service, 'Agendar');
  await expect(page.getByRole('button', { name: 'Central médica*: Halbo' })).toBeVisible();
  await press(page, 'Continuar');
  await pickHour(page);
  // The hour is read before confirming, so that the card opened from the package can be compared
  // with what was really picked. Without a time in the text, the destructuring throws and the test
  // stops here.
  const [hour] = (await card(page, 'Detalles de la cita').innerText()).match(/\d\d:\d\d/)!;
  await confirmCheckout(page);
  await press(page, /al inicio$/);

  await openPackages(page, 'Mis promociones');
  await pressOn(page, offer, 'Ver promoción');
  await pressOn(page, service, 'Ver detalle');
  await expect(card(page, 'Consulta Presencial')).toContainText(new RegExp(`Agendada.*${hour}`));
});

test("an outside order is photographed; an approved one's visit is scheduled, paid and awaited on the home", async ({
  page,
}) => {
  await openExternalOrders(page);
  await newOrder(page, 'No', /^Ana Ruiz Mora/);
  await press(page, 'Plan Familiar');
  await openCamera(page);
  // A readyState of 4 means the video has enough data to play, so there is a picture to take. The
  // value is polled because evaluate reads it only once.
  await expect.poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.readyState)).toBe(4);
  await press(page, 'Tomar foto');
  await expect(page.getByRole('img', { name: 'Tu orden' })).toBeVisible();
  await answer(page, 'Recortar imagen');
  await press(page, 'Siguiente');
  await answer(page, 'Registro exitoso');
  // The s flag lets the dot cross line breaks between the order number and its status.
  await expect(page.getByRole('article').first()).toContainText(/laboratorio \/ 2\d{3}.*siendo validada/s);

  // The order just sent is still being validated, so the visit is scheduled from another one.
  await press(orderCard(page, 615), 'Solicitar');
  await consent(page);
  await pickSlot(page, '07:00 - 08:00');
  await press(page, 'Confirmar y pagar');
  await payAndGoHome(page);
  await expect(card(page, 'Laboratorio a domicilio, Ana').filter({ hasText: 'Cita pagada' })).toContainText('07:00');
});

test('a notification is followed to its payment, and then asks for none', async ({ page }) => {
  const follow = async () => {
    await press(page, /^Notificaciones/);
    await tap(page, 'Tu cita de cardiología está pendiente');
  };
  await follow();
  await confirmCheckout(page);
  await payAndGoHome(page);
  await expect(card(page, 'Cardiología, Ana')).toContainText('Cita Pagada');
  // The same notification led to checkout the first time; now that the appointment is paid, it has
  // to end in a dialog.
  await follow();
  await expect(page.getByRole('dialog')).toContainText('Esta cita ya está pagada.');
});

test('the hour that the assistant suggests is paid, and stands on the home', async ({ page, backend }) => {
  await press(page, 'Agendamiento inteligente');
  await toSpecialties(page, 'Luis Paz', 'Plan Familiar');
  await press(page, 'Cardiología');
  // Being looked up at each use, this also finds the first suggestion for the second patient
  // below.
  const suggestion = page.getByRole('group', { name: 'Citas sugeridas' }).getByRole('article').first();
  const [hour] = (await suggestion.innerText()).match(/\d\d:\d\d/)!;
  await press(suggestion, /^Elegir/);
  await confirmCheckout(page);
  await payAndGoHome(page);
  await expect(card(page, 'Cardiología, Luis')).toContainText('Cita Pagada');
  await expect(card(page, 'Cardiología, Luis')).toContainText(hour);

  // The next patient's hour takes the place of nobody else's.
  await press(page, 'Agendamiento inteligente');
  await toSpecialties(page, 'Ana Ruiz', 'Seguro Pacífico');
  await press(page, 'Cardiología');
  await press(suggestion, /^Elegir/);
  await confirmCheckout(page);
  // The recorded requests are read once, without retrying, so the billing screen is awaited first.
  await expect(page.getByRole('heading', { name: 'Datos de facturación' })).toBeVisible();
  expect((await backend.seen('agenda/reservar')).at(-1)?.body).not.toHaveProperty('codigoReservaCambio');
});

/** Each main screen by its way from the home, with what it shows to Ana and to Eva once it has loaded. */
const mainScreens: [way: string[], anas: string | RegExp, evas: string | RegExp][] = [
  [[], 'Cita Pagada', 'Agenda una cita y revisa tus'],
  [['Notificaciones'], 'Agendaste una cita', 'No tienes notificaciones'],
  [['Agendamiento inteligente'], 'Luis Paz', /Hola, Eva/],
  [['Citas', 'Consulta médica'], 'Luis Paz', 'Escoge el paciente'],
  [['Citas', 'Próximas'], 'Cardiología', 'No tienes próximas citas'],
  [['Citas', 'Historial'], 'Cardiología', 'No tienes historial'],
  [['Citas', 'Laboratorio'], 'Por comprar', 'No tienes órdenes'],
  [['Citas', 'Imágenes y procedimientos'], 'Por comprar', /No tienes/],
  [['Citas', 'Terapia física'], 'Por comprar', 'No tienes órdenes'],
  [['Citas', 'Recetas médicas'], 'Por comprar', /No tienes/],
  [['Citas', 'Orden externa'], 'En revisión', 'no tiene órdenes'],
  [['Tratamientos'], 'GINECOLOGÍA', /No tienes/],
  [['Resultados', 'Laboratorio'], 'PERFIL LIPÍDICO', /No tienes/],
  [['Resultados', 'Imágenes y procedimientos'], 'RADIOGRAFÍA DE TÓRAX', /No tienes/],
  [['Domicilio'], 'Ana Ruiz', 'Eva Mora'],
  [['Menú', 'Mis promociones', 'Mis promociones'], 'Chequeo Integral Mujer', 'No tienes promociones'],
  [['Menú', 'Mis promociones', 'Comprar promociones'], 'Ideal para', 'Aún no tienes promociones'],
  [['Menú', 'Familia y amigos'], 'Luis Paz', /no tienes/i],
  [['Menú', 'Doctores favoritos'], 'Loor Pinto', 'Aún no tienes doctores'],
  [['Menú', 'Solicitar historia clínica'], 'Cardiología', 'no tiene especialidades'],
  [['Menú', 'Sincronización Google Fit'], 'Pasos', 'Garmin'],
];
/**
 * Starting from the home makes each way independent of the previous one, and an empty way stays
 * there. When several elements match a name, the last in the document is clicked instead of
 * failing as ambiguous.
 */
const visit = async (page: Page, way: string[]) => {
  await tab(page, 'Inicio');
  for (const name of way)
    await page.getByRole('tab', { name, exact: true }).or(page.getByRole('button', { name })).last().click();
};

test('after Ana has logged out, Eva finds nothing of her on a screen, in a request or on the phone', async ({
  page,
  backend,
}) => {
  // Triples the time limit, as all the main screens are visited twice.
  test.slow();
  // The word boundaries keep "semana" from counting as Ana. There is no g flag, because test()
  // would then remember its position between calls and could miss a match in the filter at the
  // end.
  const ofAna = new RegExp(
    `\\b(Ana|Luis|Sara|Ruiz|Paz|Plan Familiar|Calle 1|1001|1019|${ana.identification}|0900000019)\\b`,
    'i',
  );
  // Joins secrets, both web storages, cookies and history state into one string, so a single
  // pattern can search them all.
  const kept = async () =>
    JSON.stringify(await keptSecrets(page)) +
    (await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, document.cookie, history.state])));

  await openFromMenu(page, 'Sincronización Google Fit');
  await allowHealthSource(page, 'Garmin');
  await page.frameLocator('iframe').getByRole('link', { name: 'Aceptar' }).click();
  await expect(shown(page, 'Pasos').first()).toBeVisible();
  // Visiting every screen as Ana loads her data before she logs out, and proves that each phrase
  // does appear for her; otherwise its absence for Eva would mean nothing.
  for (const [way, anas] of mainScreens) {
    await visit(page, way);
    await expect(shown(page, anas).first(), way.join()).toBeVisible();
  }
  await visit(page, ['Domicilio']);
  await fillAddress(page);
  await press(page, 'Atrás');
  await toDoctors(page, { patient: 'Luis Paz' });
  await pickHour(page);
  await confirmCheckout(page);
  await expect(page.getByRole('button', { name: /^Continuar \$/ })).toBeVisible();
  await press(page, 'Atrás');
  // Ana's traces must be found here first, or the same search after logging out would pass even if
  // it read nothing.
  for (const trace of [ofAna, /garmin_access/]) expect(await kept()).toMatch(trace);

  await openFromMenu(page, 'Cerrar sesión');
  await expect(page.getByRole('button', { name: 'Omitir' })).toBeVisible();
  // Clearing may finish after the welcome screen appears, so the token is polled until it is gone
  // before the rest is checked once.
  await expect.poll(kept).not.toMatch(/garmin_access/);
  expect(await kept()).not.toMatch(ofAna);
  // Counted before Eva enters, so that the requests of her own sign-in are examined too.
  const { length: askedByAna } = await backend.seen();

  // Screens below the top one count too, and so does what stands in a field.
  const expectNothingOfAna = async () => {
    // Text is taken from elements without child elements, so it is not repeated for each ancestor.
    // Labels and field values are added, and join turns missing ones into nothing.
    const everything = await page.evaluate(() =>
      [...document.querySelectorAll('#root *')]
        .flatMap((one) => [one.childElementCount ? '' : one.textContent, one.ariaLabel, Object(one).value])
        .join(' '),
    );
    // Guards against a pass on a blank page: Eva's own name has to be there.
    expect(everything).toContain('Eva Mora');
    expect(everything).not.toMatch(ofAna);
  };
  await enterAccount(page, eva);
  for (const [way, anas, evas] of mainScreens) {
    await visit(page, way);
    // Eva's phrase is awaited first, since Ana's would also be absent from a screen that has not
    // loaded yet.
    await expect(shown(page, evas).first(), way.join()).toBeVisible();
    await expectNothingOfAna();
    await expect(shown(page, anas)).toHaveCount(0);
  }
  // Eva repeats the booking that Ana left unpaid, up to the same payment button, where leftovers
  // of Ana's checkout would show.
  await toDoctors(page, { patient: 'Eva Mora', specialty: 'Medicina General' });
  await pickHour(page);
  await confirmCheckout(page);
  await expect(page.getByRole('button', { name: /^Continuar \$/ })).toBeVisible();
  await expectNothingOfAna();

  const asked = (await backend.seen()).slice(askedByAna);
  // Comparing the matching requests with an empty list, rather than counting them, makes a failure
  // print the ones that mention Ana.
  expect(
    asked.map(({ path, query, body }) => JSON.stringify([path, query, body])).filter((one) => ofAna.test(one)),
  ).toEqual([]);
  expect(await kept()).not.toMatch(ofAna);
});

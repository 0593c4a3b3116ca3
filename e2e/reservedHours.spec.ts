import type { Page } from '@playwright/test';
import { type Backend, expect, expectAccessible, signedIn, test } from './journey';
import { card, openMyAppointments } from './steps/appointments';
import { bookAnHour, confirmCheckout, pickHour } from './steps/booking';
import { heading, press, shown } from './steps/screen';

const releases = async (backend: Backend) =>
  (await backend.seen('agenda/')).filter(({ path }) => /eliminar/.test(path)).map(({ query }) => query);
const reservations = (backend: Backend) => backend.seen('agenda/reservar', 'POST');

const invoice = (page: Page) => expect(heading(page, 'Datos de facturación')).toBeVisible();
const booked = (page: Page) => card(page, 'Cardiología, Ana').first();

const changeDate = async (page: Page) => {
  await press(booked(page), 'Más opciones');
  await press(page, 'Cambiar fecha de la cita');
  await press(page, 'Continuar');
};

/** Tomorrow's first appointment is one that has to be paid at once. */
test.beforeEach(async ({ page }) => {
  await signedIn({ page });
  await bookAnHour(page, { agreement: 'Seguro Pacífico' });
  await invoice(page);
  await page.goBack();
  await page.getByRole('tab', { name: 'Inicio' }).click();
});

test('an appointment that has been moved is never given back, whatever hour was taken last', async ({
  page,
  backend,
}) => {
  await changeDate(page);
  for (const ahead of [1, 2]) {
    await pickHour(page, { ahead });
    await expect(shown(page, 'toma el lugar de la que ya tienes')).toBeVisible();
    await expectAccessible(page);
    await confirmCheckout(page);
    await invoice(page);
    await page.goBack();
    await expect(shown(page, 'Solo falta pagarla')).toBeVisible();
    if (ahead < 2) await press(page, 'Atrás');
  }
  await confirmCheckout(page);
  expect(await reservations(backend)).toHaveLength(3);

  await invoice(page);
  await press(page, 'Atrás');
  await expect(page.getByRole('dialog')).toContainText('Tu cita sigue reservada, y no la eliminaremos.');
  await press(page, 'Volver al inicio');
  await expect(heading(page, 'Accesos rápidos')).toBeVisible();
  expect(await releases(backend)).toEqual([]);
  await expect(booked(page)).toBeVisible();
});

test('a list that cannot be read again offers no appointment that has been moved', async ({ page, backend }) => {
  await openMyAppointments(page);
  await changeDate(page);
  await pickHour(page);
  await confirmCheckout(page);
  await invoice(page);
  await page.goBack();
  await backend.refuse('agenda/citasVigentes', 'No hay servicio.', { times: 9 });
  for (const title of ['Revisa tus datos', 'Datos para la cita', 'Datos para la cita']) {
    await expect(heading(page, title)).toBeVisible();
    await press(page, 'Atrás');
  }
  await expect(shown(page, 'No hay servicio.')).toBeVisible();
  await expect(booked(page)).toBeHidden();
});

test('an hour that came with the request for a newer app only goes on to its payment', async ({ page, backend }) => {
  await changeDate(page);
  await pickHour(page);
  await page.route(/agenda\/reservar\b/, async (route) =>
    route.fulfill({ json: { ...(await (await route.fetch()).json()), code: 205 } }),
  );
  await confirmCheckout(page);
  await expect(page.getByRole('dialog', { name: 'Actualización' })).toBeVisible();
  await page.keyboard.press('Escape');
  await confirmCheckout(page);
  await invoice(page);
  expect(await reservations(backend)).toHaveLength(2);
});

import type { Locator, Page } from '@playwright/test';
import { expect, signedIn, test } from './journey';
import { confirmCheckout, pickHour } from './steps/booking';
import { lineCard, openOrders, pressOnLine } from './steps/orders';
import { openPackages, pressOn } from './steps/packages';
import { heading, press, scrollTo, shown } from './steps/screen';
import { card, confirmForm, line, openTherapies, openTreatment, tick } from './steps/treatments';

/** Books an hour that has to be paid at once, whose invoice leaves the screens before it open, and goes back to the doctors. */
const reserveAndGoBack = async (page: Page) => {
  await page.route(/agenda\/reservar\b/, async (route) => {
    const answer = await (await route.fetch()).json();
    await route.fulfill({ json: { ...answer, data: { ...answer.data, permitePago: 'S', aplicaProntoPago: 'S' } } });
  });
  await pickHour(page);
  await confirmCheckout(page);
  await expect(heading(page, 'Datos de facturación')).toBeVisible();
  await page.goBack();
  await back(page, heading(page, 'Revisa tus datos'));
  await back(page, page.getByRole('group', { name: 'Fecha de la cita' }));
};
const back = async (page: Page, from: Locator) => {
  await expect(from).toBeVisible();
  await press(page, 'Atrás');
  await expect(from).toBeHidden();
};
const leaveForm = (page: Page) => back(page, heading(page, 'Datos para la cita'));

test.beforeEach(({ page }) => signedIn({ page }));

test('a list of orders keeps its place after a look at the form, and offers no line that has been booked', async ({
  page,
  backend,
}) => {
  const lists = 'tratamientos/detallesPorServicio';
  await openOrders(page, 'Imágenes y procedimientos');
  await pressOnLine(page, 'Ecografía Pélvica', 'Agendar');
  const asked = (await backend.seen(lists)).length;
  await leaveForm(page);
  await expect(lineCard(page, 'Ecografía Pélvica')).toBeInViewport();

  await pressOnLine(page, 'Ecografía Pélvica', 'Agendar');
  await confirmForm(page);
  await reserveAndGoBack(page);
  expect(await backend.seen(lists)).toHaveLength(asked);
  await backend.refuse(lists, 'No hay servicio.');
  await leaveForm(page);
  await expect(shown(page, 'No hay servicio.')).toBeVisible();
  await expect(page.getByRole('article')).toHaveCount(0);
  await press(page, 'Reintentar');
  await scrollTo(page, lineCard(page, 'Ecografía Pélvica'));
  await expect(lineCard(page, 'Ecografía Pélvica').getByRole('button', { name: 'Pagar' })).toBeVisible();
});

test('a treatment that can’t be read again offers no line that has been booked', async ({ page, backend }) => {
  await openTreatment(page, 'GINECOLOGÍA');
  await press(await line(page, 'Ecografía Pélvica'), 'Agendar');
  await confirmForm(page);
  await reserveAndGoBack(page);
  await backend.refuse('tratamientos/701', 'No hay servicio.');
  await leaveForm(page);
  await expect(shown(page, 'No hay servicio.')).toBeVisible();
  await expect(page.getByRole('article')).toHaveCount(0);
});

/** Reserves an hour for the fourth therapy, whose answer is lost, and gives the booking up. */
const loseReservation = async (page: Page) => {
  await tick(page, 4, 5);
  await press(page, 'Agendar');
  await confirmForm(page);
  await page.route(/agenda\/reservarPrecio/, (route) => route.fetch().then(() => route.abort()));
  await pickHour(page);
  await page.getByRole('dialog').getByRole('button').click();
  await page.goBack();
};
const openTherapyOrder = async (page: Page) => {
  await openOrders(page, 'Terapia física');
  await pressOnLine(page, 'Terapia Física', 'Agendar');
};

/** Beside the grouped line stands another one, and neither names its order. */
const addGroup = (page: Page) =>
  page.route('**/v1/tratamientos/**', async (route) => {
    const response = await route.fetch();
    const json = JSON.parse(await response.text(), (field, value) => {
      if (field !== 'pendientes' && field !== 'detallesTratamiento') return value;
      return value.flatMap((line: { tipoServicio: string; detallesServicios: object[] }) => {
        if (line.tipoServicio !== 'TERAPIA_AGRUPADA') return line;
        const group = { ...line, idOrden: undefined };
        const detallesServicios = [
          { ...line.detallesServicios[0], numeroOrden: 1, nombreDetalle: 'TERAPIA DEL HABLA' },
        ];
        return [{ ...group, nombreServicio: 'TERAPIA DEL HABLA', detallesServicios }, group];
      });
    });
    await route.fulfill({ response, json });
  });

// Neither of the two answers need repeat the other's grouped line.
for (const [opener, open, other] of [
  ['treatment', openTherapies, 'tratamientos/detallesPorServicio'],
  ['list of orders', openTherapyOrder, 'tratamientos/702'],
] as const) {
  test(`the therapies of a ${opener} show one that was reserved without an answer as booked`, async ({
    page,
    backend,
  }) => {
    await addGroup(page);
    await backend.refuse(other, 'No hay servicio.');
    await open(page);
    await loseReservation(page);
    await press(page, 'Regresar de todos modos');
    await expect(card(page, 'Terapia Física 4')).toContainText('Dr(a)');
    await expect(page.getByRole('checkbox', { name: 'Terapia física 4,' })).toHaveCount(0);
    await expect(page.getByRole('checkbox', { name: 'Terapia física 5, Disponible' })).not.toBeChecked();
  });
}

test('therapies are not offered until they can be read again, and lead back to a list that has lost them', async ({
  page,
  backend,
}) => {
  await openTherapyOrder(page);
  await loseReservation(page);
  await backend.refuse('tratamientos/detallesPorServicio', 'No hay servicio.');
  await press(page, 'Regresar de todos modos');
  await expect(shown(page, 'No hay servicio.')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  const data = { tienePermisoAdmin: true, cantidadItems: 0, items: [] };
  await page.route(/detallesPorServicio/, (route) => route.fulfill({ json: { code: 200, success: true, data } }));
  await press(page, 'Reintentar');
  await expect(shown(page, 'No tienes órdenes de terapia')).toBeVisible();
});

test('the inbox offers no follow-up that has been booked', async ({ page, backend }) => {
  await press(page, /^Notificaciones/);
  await press(page, /control de pediatría de Luis/);
  const centre = page.getByRole('button', { name: 'Central médica*: Halbo' });
  await expect(centre).toBeVisible();
  await press(page, 'Continuar');
  await reserveAndGoBack(page);
  await backend.refuse('notificaciones/bandeja', 'No hay servicio.');
  await back(page, centre);
  await expect(shown(page, 'No hay servicio.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'control de pediatría de Luis' })).toHaveCount(0);
});

test('the way back from a booked dental session leads past its old detail', async ({ page }) => {
  await openTreatment(page, 'ODONTOLOGÍA', 'Luis Paz');
  await press(card(page, 'Sesión 3'), 'Ver sesión');
  await press(page, 'Agendar');
  const centre = page.getByRole('button', { name: 'Ver Médicos: Halbo Los Ceibos' });
  await centre.click();
  await reserveAndGoBack(page);
  await back(page, centre);
  await expect(heading(page, 'Tratamiento')).toBeVisible();
});

test('a package shows its service as booked', async ({ page, backend }) => {
  // Our own backend has no bill for what a package has paid.
  const body = { code: 200, success: true, message: 'Ok', data: { codigoPreTransaccion: 1 } };
  await backend.answer({ path: 'facturacion/crear_pretransaccion', body });
  await openPackages(page, 'Mis promociones');
  await pressOn(page, 'Chequeo Integral Mujer', 'Ver promoción');
  await pressOn(page, 'Imágenes', 'Ver detalle');
  await pressOn(page, 'Ecografía Mamaria', 'Agendar');
  const centre = page.getByRole('button', { name: 'Central médica*: Halbo' });
  await expect(centre).toBeVisible();
  await press(page, 'Continuar');
  await reserveAndGoBack(page);
  await back(page, centre);
  await pressOn(page, 'Imágenes', 'Ver detalle');
  await expect(card(page, 'Ecografía Mamaria')).toContainText(/Agendada.*Cambiar fecha/);
});

import type { Page } from '@playwright/test';
import { type Backend, expect, expectAccessible, signedIn, test } from './journey';
import { card as appointmentCard, filterBy as filterAppointments, openMyAppointments } from './steps/appointments';
import { confirmCheckout, pickHour } from './steps/booking';
import { filterBy, openOrders, pressOnLine } from './steps/orders';
import { pressOn } from './steps/packages';
import { heading, press } from './steps/screen';
import { card, confirmForm, line, openTherapies, openTreatment, tick } from './steps/treatments';

const luis = '0900000019';

/** Servers whose treatments name their patient by number, and whose lines don't name him at all. */
const unnameLines = (page: Page, patientOfTreatments?: number) =>
  page.route('**/v1/tratamientos/**', async (route) => {
    const response = await route.fetch();
    const json = JSON.parse(await response.text(), (field, value) => {
      if (field === 'idPaciente') return patientOfTreatments ?? value;
      if (field === 'nombrePaciente' && patientOfTreatments) return undefined;
      return ['numeroIdentificacion', 'tipoIdentificacion', 'pacPacNumero'].includes(field) ? undefined : value;
    });
    await route.fulfill({ response, json });
  });
/** Answers that give a patient's name at most. */
const unname = (page: Page, address: RegExp) =>
  page.route(address, async (route) => {
    const naming = ['numeroIdentificacion', 'tipoIdentificacion', 'numeroPaciente', 'pacPacNumero', 'idPaciente'];
    const response = await route.fetch();
    const json = JSON.parse(await response.text(), (field, value) => (naming.includes(field) ? null : value));
    await route.fulfill({ response, json });
  });
const lastBody = async (backend: Backend, path: string) => (await backend.seen(path)).at(-1)?.body;

test("a relative's lines are booked and paid for him, from a list of orders and as dental sessions", async ({
  page,
  backend,
}) => {
  const reserve = async () => {
    await pickHour(page);
    await confirmCheckout(page);
    await expect(heading(page, 'Datos de facturación')).toBeVisible();
    return lastBody(backend, 'agenda/reservar');
  };
  await unnameLines(page);
  await signedIn({ page });
  await openOrders(page, 'Imágenes y procedimientos');
  await filterBy(page, 'Luis');
  await pressOnLine(page, 'Radiografía De Mano', 'Agendar');
  await confirmForm(page);
  expect(await reserve()).toMatchObject({ numeroIdentificacion: luis, numeroOrden: 70803 });

  await page.reload();
  await openTreatment(page, 'ODONTOLOGÍA', 'Luis Paz');
  await press(card(page, 'Sesión 3'), 'Ver sesión');
  await press(page, 'Agendar');
  await press(page, 'Ver Médicos: Halbo Los Ceibos');
  expect((await backend.seen('agenda/centrosmedicos')).at(-1)?.query.idPaciente).toBe('1019');
  expect(await reserve()).toMatchObject({
    numeroIdentificacion: luis,
    codigoConvenio: 15,
    secuenciaAfiliado: 101915,
    numeroOrden: 70503,
  });

  await page.reload();
  await openOrders(page, 'Laboratorio');
  await filterBy(page, 'Luis');
  await pressOnLine(page, 'Exámenes De Crecimiento', 'Pagar');
  await expect(page.getByText('Paciente: Luis Paz Ruiz')).toBeVisible();
  await press(page, /^Pagar \$/);
  await expect
    .poll(() => lastBody(backend, 'crear_pretransaccion'))
    .toMatchObject({ tipoServicio: 'ORDEN', idPaciente: 1019 });
});

test("several therapies are their treatment's patient's, and nobody's when he is unknown", async ({
  page,
  backend,
}) => {
  await unnameLines(page, 4040);
  await signedIn({ page });
  await openTherapies(page);
  await tick(page, 4);
  await press(page, 'Agendar');
  await expect(page.getByRole('dialog')).toContainText('No pudimos identificar al paciente de esta cita.');
  await expectAccessible(page);
  await press(page, 'Aceptar');

  await unnameLines(page, 1019);
  await openTherapies(page);
  await tick(page, 4);
  await press(page, 'Agendar');
  await confirmForm(page);
  await pickHour(page);
  await expect.poll(() => lastBody(backend, 'agenda/reservarPrecio')).toMatchObject({ numeroIdentificacion: luis });
  await press(page, 'Revisar');
  await expect(page.getByRole('article', { name: 'Terapia Física 4' })).toContainText('Luis Paz');

  await page.reload();
  await openTherapies(page);
  await press(card(page, 'Terapia Física 3'), 'Pagar');
  await expect.poll(() => lastBody(backend, 'crear_pretransaccion')).toMatchObject({ idPaciente: 1019 });
});

test('a past appointment or a treatment that names nobody is of the patient whose list it stands in', async ({
  page,
  backend,
}) => {
  await unname(page, /\/(tratamientos\/\d+|agenda\/historialCitas)\?/);
  const expectFormOf = async (patient: string, forms: number) => {
    await expect(heading(page, 'Datos para la cita')).toBeVisible();
    await expect.poll(() => backend.seen('paciente/convenios')).toHaveLength(forms);
    expect((await backend.seen('paciente/convenios')).at(-1)?.query.numeroIdentificacion).toBe(patient);
    await page.reload();
  };
  await signedIn({ page });
  await openMyAppointments(page, 'Historial');
  await filterAppointments(page, 'Luis');
  await press(appointmentCard(page, 'Luis').first(), 'Reagendar');
  await expectFormOf(luis, 1);

  await openTreatment(page, 'PEDIATRÍA', 'Luis Paz');
  await press(await line(page, 'Radiografía De Mano'), 'Agendar');
  await expectFormOf(luis, 2);
});

test('the user books his own package from a notification that gives only his name', async ({ page }) => {
  await unname(page, /\/notificaciones\/bandeja\?/);
  await signedIn({ page });
  await press(page, /^Notificaciones/);
  await press(page, /control de pediatría de Luis/);
  await expect(page.getByRole('dialog')).toContainText('No pudimos identificar al paciente de esta cita.');
  await press(page, 'Aceptar');
  await press(page, /Compraste una promoción/);
  await pressOn(page, 'Consulta De Ginecología', 'Agendar');
  await expect(heading(page, 'Datos para la cita')).toBeVisible();
});

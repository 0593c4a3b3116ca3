import { expect, type Page } from '@playwright/test';
import { press } from './screen';

export type Wish = { patient?: string; specialty?: string; agreement?: string; virtual?: boolean };

const fillForm = async (page: Page, wish: Wish) => {
  const { patient = 'Ana Ruiz', specialty = 'Cardiología', agreement, virtual } = wish;
  await page.getByRole('tab', { name: 'Citas', exact: true }).click();
  await press(page, /^Consulta médica/);
  await press(page, new RegExp(patient, 'i'));
  await press(page, virtual ? 'Virtual' : 'Presencial');
  if (agreement) {
    await press(page, /^Convenio\*/);
    await press(page, new RegExp(agreement, 'i'));
  }
  await press(page, /^Especialidad\*/);
  await press(page, new RegExp(specialty, 'i'));
};

/** From any screen with the bottom bar, through the form, to the doctors. */
export const toDoctors = async (page: Page, wish: Wish = {}) => {
  await fillForm(page, wish);
  await press(page, 'Continuar');
};

export const pickDay = async (page: Page, ahead: number) => {
  const day = page.getByRole('group', { name: 'Fecha de la cita' }).getByRole('button').nth(ahead);
  await day.click();
  await expect(day).toHaveAttribute('aria-pressed', 'true');
};

/** On the doctors' screen: the first free hour so many days ahead, of a doctor or of whoever comes first. */
export const pickHour = async (page: Page, { ahead = 1, doctor }: { ahead?: number; doctor?: string } = {}) => {
  await pickDay(page, ahead);
  await page
    .getByRole('article', { name: doctor })
    .getByRole('button', { name: /^\d\d:\d\d - \d\d:\d\d/ })
    .first()
    .click();
};

/** On "Revisa tus datos": presses the main button, which leads to "Datos de facturación" or to the result. */
export const confirmCheckout = async (page: Page) => {
  await expect(page.getByRole('heading', { name: 'Revisa tus datos' })).toBeVisible();
  await press(page, /^(Pagar|Agendar|Continuar|Confirmar)$/);
};

export const bookAnHour = async (page: Page, wish: Wish = {}) => {
  await toDoctors(page, wish);
  await pickHour(page);
  await confirmCheckout(page);
};

/** From any screen with the bottom bar to tomorrow's hours of priority attention. */
export const toPriorityHours = async (page: Page, patient: string) => {
  await fillForm(page, { patient, specialty: 'Medicina General' });
  await press(page, /^Central médica\*: Halbo/);
  await press(page, /Halbo Urgencias Centro/);
  await press(page, 'Continuar');
  await expect(page.getByRole('button', { name: /^Hoy/ })).toHaveAttribute('aria-pressed', 'true');
  await press(page, /^Mañana/);
};

export const choosePriorityHour = async (page: Page, hour: string) => {
  await press(page, new RegExp(hour));
  await expect(page.getByRole('button', { name: 'Reservar', exact: true })).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Confirmo que tengo un caso de atención inmediata' }).click();
};

/** Which gateways take an appointment depends on its city. */
export const bookIn = async (page: Page, city: string, centre: string) => {
  await page.getByRole('tab', { name: 'Citas', exact: true }).click();
  for (const name of ['Consulta médica', 'Eva Mora', 'Presencial']) await page.getByRole('button', { name }).click();
  for (const [field, choice] of Object.entries({
    Especialidad: 'Cardiología',
    Ciudad: city,
    'Central médica': centre,
  })) {
    await page.getByRole('button', { name: `${field}*` }).click();
    await page.getByRole('dialog').getByRole('button', { name: choice }).click();
  }
  await press(page, 'Continuar');
  await pickHour(page);
  await confirmCheckout(page);
};

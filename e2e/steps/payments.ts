import { expect, type Page } from '@playwright/test';
import { heading, press } from './screen';

/** The last digits tell what the gateways do with a card. */
export const cards = {
  accepted: '4111111111080001',
  refused: '4111111111070002',
  needsCode: '4111111111060003',
  alreadySaved: '4111111111050004',
};

/** Accepts the terms on "Datos de facturación" and goes on with the form as it is filled. */
export const confirmInvoice = async (page: Page) => {
  await page.getByRole('checkbox', { name: 'Acepto los Términos y condiciones' }).check();
  await page.getByRole('button', { name: /^Continuar \$/ }).click();
};

/** From "Datos de facturación" to the form for a new card, whether the user has saved ones or not. */
export const openCardForm = async (page: Page) => {
  await confirmInvoice(page);
  const other = page.getByRole('button', { name: 'Agregar otro método de pago' });
  const form = page.getByRole('heading', { name: 'Información de pago' });
  await expect(other.or(form)).toBeVisible();
  if (await other.isVisible()) await other.click();
  await expect(form).toBeVisible();
};

export const toSavedCards = async (page: Page) => {
  await confirmInvoice(page);
  await press(page, 'Seleccionar tarjeta');
  await expect(heading(page, 'Selecciona tu tarjeta')).toBeVisible();
};

export const payWith = async (page: Page, card: string) => {
  await page.getByRole('radio', { name: card }).click();
  await press(page, /^Pagar \$/);
};

export const nuveiForm = (page: Page) => page.frameLocator('iframe[title="Datos de la tarjeta"]');

export const enterNuveiCard = async (page: Page, number = cards.accepted) => {
  const form = nuveiForm(page);
  await form.getByLabel('Nombre del titular').fill('Ana Ruiz');
  await form.getByLabel('Número de tarjeta').fill(number);
  await form.getByLabel('MM/AA').fill('1240');
  await form.getByLabel('CVV').fill('737');
  await form.getByRole('button', { name: 'Pagar' }).click();
};

export const enterKushkiCard = async (page: Page, number = cards.accepted) => {
  await page.getByLabel('Nombre del tarjeta habiente').fill('Ana Ruiz');
  await page.getByLabel('Número de tarjeta').fill(number);
  await page.getByLabel('Fecha de vencimiento').fill('1240');
  await page.getByLabel('Código de seguridad').fill('737');
  await page.getByRole('button', { name: /^Pagar \$/ }).click();
};

/** From "Datos de facturación" through a new card that is accepted. The result screen follows. */
export const payByCard = async (page: Page) => {
  await openCardForm(page);
  if (await page.getByLabel('Nombre del tarjeta habiente').isVisible()) await enterKushkiCard(page);
  else await enterNuveiCard(page);
};

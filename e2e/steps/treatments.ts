import { expect, type Page } from '@playwright/test';
import { press, scrollTo } from './screen';

export const card = (page: Page, name: string) => page.getByRole('article', { name, exact: true });

export const filterBy = async (page: Page, patient: string) => {
  await page.getByRole('button', { name: /, \(/ }).click();
  await page.getByRole('radio', { name: patient }).click();
  await page.getByRole('button', { name: 'Aplicar' }).click();
};

/** From any screen with the bottom bar to the newest pending treatment of a specialty. */
export const openTreatment = async (page: Page, specialty: string, relative?: string) => {
  await page.getByRole('tab', { name: 'Tratamientos' }).click();
  if (relative) await filterBy(page, relative);
  await card(page, specialty).first().getByRole('button').click();
  await expect(page.getByRole('button', { name: 'Ver PDF' })).toBeEnabled();
};

export const line = async (page: Page, name: string) => {
  await scrollTo(page, card(page, name));
  return card(page, name);
};

/** From here on the servers say this too of the lines with these names, in treatments and in lists of orders. */
export const changeLines = (page: Page, changes: Record<string, object>) =>
  page.route('**/v1/tratamientos/**', async (route) => {
    const response = await route.fetch();
    const json = JSON.parse(await response.text(), (_, value) =>
      value?.nombreServicio in changes ? { ...value, ...changes[value.nombreServicio] } : value,
    );
    await route.fulfill({ response, json });
  });

/** The form chooses the line's own centre by itself. */
export const confirmForm = async (page: Page) => {
  await expect(page.getByRole('button', { name: 'Central médica*' })).toContainText('Halbo Malecón');
  await press(page, 'Continuar');
};

export const tick = async (page: Page, ...numbers: number[]) => {
  for (const number of numbers) await page.getByRole('checkbox', { name: `Terapia física ${number},` }).click();
};

/** From here on the validation says that several therapies have to be paid at once. */
export const demandPaymentAtOnce = (page: Page) =>
  page.route(/validacionReservas/, async (route) => {
    const json = await (await route.fetch()).json();
    await route.fulfill({ json: { ...json, data: { ...json.data, citasEnPPA: 'S' } } });
  });

export const openTherapies = async (page: Page) => {
  await openTreatment(page, 'TERAPIA FÍSICA');
  await press(card(page, 'Terapia Física'), 'Agendar');
};

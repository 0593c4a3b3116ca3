import { expect, type Page } from '@playwright/test';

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

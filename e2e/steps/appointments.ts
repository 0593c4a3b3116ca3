import { expect, type Page } from '@playwright/test';
import { heading, press } from './screen';

/** The card of an appointment on the home or in "Mis citas": "Cardiología, Ana". */
export const card = (page: Page, name: string) => page.getByRole('article', { name });

/** From any screen with the bottom bar. */
export const openMyAppointments = async (page: Page, tab: 'Próximas' | 'Historial' = 'Próximas') => {
  await page.getByRole('tab', { name: 'Citas', exact: true }).click();
  await page.getByRole('button', { name: tab }).click();
  await expect(heading(page, 'Mis citas')).toBeVisible();
};

export const filterBy = async (page: Page, name: string) => {
  await page.getByRole('button', { name: /, \(.+\)/ }).click();
  await page.getByRole('radio', { name }).click();
  await press(page, 'Aplicar');
};

import { expect, type Page } from '@playwright/test';
import { press } from './screen';

export const openPackages = async (page: Page, entry: 'Mis promociones' | 'Comprar promociones') => {
  await press(page, 'Menú');
  await page.getByRole('button', { name: 'Mis promociones' }).first().click();
  await expect(page.getByText('¿Qué deseas ver?')).toBeVisible();
  await page.getByRole('button', { name: entry }).click();
};

export const pressOn = (page: Page, name: string, text: string) =>
  press(page.getByRole('article', { name, exact: true }), text);

import type { Page } from '@playwright/test';
import { scrollTo } from './screen';

type Tile = 'Laboratorio' | 'Imágenes y procedimientos' | 'Terapia física' | 'Recetas médicas';

/** From any screen with the bottom bar to a list of orders. */
export const openOrders = async (page: Page, tile: Tile) => {
  await page.getByRole('tab', { name: 'Citas', exact: true }).click();
  await page.getByRole('button', { name: tile, exact: true }).click();
};

export const lineCard = (page: Page, name: string) => page.getByRole('article', { name, exact: true }).first();

export const pressOnLine = async (page: Page, name: string, button: string) => {
  await scrollTo(page, lineCard(page, name));
  await lineCard(page, name).getByRole('button', { name: button }).click();
};

export const filterBy = async (page: Page, person: string) => {
  await page.getByRole('button', { name: /^Filtrar/ }).click();
  await page.getByRole('radio', { name: person }).click();
  await page.getByRole('button', { name: 'Aplicar' }).click();
};

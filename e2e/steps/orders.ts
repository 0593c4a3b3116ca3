import type { Locator, Page } from '@playwright/test';

type Tile = 'Laboratorio' | 'Imágenes y procedimientos' | 'Terapia física' | 'Recetas médicas';

/** From any screen with the bottom bar to a list of orders. */
export const openOrders = async (page: Page, tile: Tile) => {
  await page.getByRole('tab', { name: 'Citas', exact: true }).click();
  await page.getByRole('button', { name: tile, exact: true }).click();
};

export const lineCard = (page: Page, name: string) => page.getByRole('article', { name, exact: true }).first();

/** Scrolls the list in view until it has drawn `target`: rows far from the screen are not mounted. */
export const scrollTo = async (page: Page, target: Locator) => {
  await page.getByRole('article').first().waitFor();
  await page.mouse.move(195, 450);
  while (!(await target.isVisible())) {
    await page.mouse.wheel(0, 500);
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
  }
};

export const pressOnLine = async (page: Page, name: string, button: string) => {
  await scrollTo(page, lineCard(page, name));
  await lineCard(page, name).getByRole('button', { name: button }).click();
};

export const filterBy = async (page: Page, person: string) => {
  await page.getByRole('button', { name: /^Filtrar/ }).click();
  await page.getByRole('radio', { name: person }).click();
  await page.getByRole('button', { name: 'Aplicar' }).click();
};

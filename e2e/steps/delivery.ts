import type { Page } from '@playwright/test';

export const fillAddress = async (page: Page, phone = '099 123 4567') => {
  await page.getByLabel('Teléfono móvil').fill(phone);
  await page.getByLabel('Dirección').fill('Calle 1 y Av. 2');
};

import type { Page } from '@playwright/test';

export const fillAddress = async (page: Page, phone = '0991234567') => {
  await page.getByLabel('Teléfono móvil').fill(phone);
  await page.getByLabel('Dirección').fill('Calle 1 y Av. 2');
};

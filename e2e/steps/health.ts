import { expect, type Page } from '@playwright/test';
import { press } from './screen';

export const healthSource = (page: Page, name: string) =>
  page.getByRole('switch', { name: `Permitir sincronizar con ${name}` });

export const allowHealthSource = async (page: Page, name: string) => {
  await healthSource(page, name).click();
  await expect(page.getByRole('dialog', { name: 'Halbo necesita:' })).toContainText(`datos de ${name}`);
  await press(page, 'Entiendo');
};

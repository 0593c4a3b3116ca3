import type { Page } from '@playwright/test';
import { press } from './screen';

/** From the assistant's greeting. */
export const toSpecialties = async (page: Page, patient: string, agreement?: string) => {
  await page.getByRole('button', { name: patient }).click();
  if (agreement) await press(page, agreement);
  await press(page, 'Elegir especialidad');
};

import type { Page } from '@playwright/test';
import { press } from './screen';

/** From the home. */
export const openFromMenu = async (page: Page, entry: string) => {
  await press(page, 'Menú');
  await press(page, entry);
};

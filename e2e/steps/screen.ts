import type { Locator, Page } from '@playwright/test';

export const press = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).click();
export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });
export const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

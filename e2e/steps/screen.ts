import { expect, type Locator, type Page } from '@playwright/test';
import { today, writeDay } from '../../src/core/dates';

export const press = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).click();
export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });
export const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

/** The fields that are marked as failing their form's check, by the beginnings of their names, from the top down. */
export const expectMarked = (page: Page, names: string[]) =>
  expect
    .poll(() =>
      page
        .locator('[aria-invalid=true], [aria-label$="Revisa este campo"]')
        .filter({ visible: true })
        .evaluateAll((fields) => fields.map((field) => field.ariaLabel?.trim())),
    )
    .toEqual(names.map((name) => expect.stringMatching(`^${name}`)));

/** Answers the question that comes before a write which may have gone through is sent again. */
export const resend = async (page: Page, warning: string, choice: 'Enviar de nuevo' | 'No enviar') => {
  const dialog = page.getByRole('dialog', { name: '¿Enviar de nuevo?' });
  await expect(dialog).toContainText(warning);
  await press(dialog, choice);
};

/**
 * A list mounts only the rows near the screen, and a slow machine none that pass quickly: then it begins again at the top.
 * A scroll that comes late may carry the row away again, so it has to stay for a moment.
 */
export const scrollTo = async (page: Page, target: Locator) => {
  await page.mouse.move(195, 450);
  for (let step = 1, seen = 0; seen < 5; ) {
    seen = (await target.isVisible()) ? seen + 1 : 0;
    if (!seen) await page.mouse.wheel(0, step++ % 50 ? 500 : -50_000);
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
  }
};

/** Gives the day as the servers are sent it. */
export const pickPastDay = async (page: Page, label: string, daysAgo: number) => {
  const day = today().subtract(daysAgo, 'day');
  await press(page, new RegExp(`^${label}`));
  const calendar = page.getByRole('dialog');
  if (!day.isSame(today(), 'month')) await calendar.getByLabel('Mes anterior').click();
  await calendar.getByLabel(day.format('D [de] MMMM [de] YYYY'), { exact: true }).click();
  return writeDay(day);
};

import type { Locator, Page } from '@playwright/test';
import { findBrowser } from '../scripts/browser.mjs';
import { enterAccount, expect, test } from './journey';
import { heading } from './steps/screen';

test.use({
  viewport: { width: 1280, height: 800 },
  hasTouch: false,
  launchOptions: { executablePath: findBrowser(), ignoreDefaultArgs: ['--hide-scrollbars'] },
});

/** From the middle of `from`. */
const drag = async (from: Locator, distance: number) => {
  await from.hover();
  const { mouse } = from.page();
  const { x, y, width, height } = (await from.boundingBox())!;
  await mouse.down();
  await mouse.move(x + width / 2 + distance, y + height / 2, { steps: 8 });
  await mouse.up();
};

test('a mouse drags the rows and swipes the tabs; a drag presses nothing, and no scroll bar takes room', async ({
  page,
}) => {
  await page.goto('/');
  const phone = page.frameLocator('iframe') as unknown as Page;
  await drag(heading(phone, /^Agenda y paga/), -80);
  await expect(heading(phone, /^Pide tus medicinas/)).toBeInViewport({ ratio: 1 });
  await enterAccount(phone);

  const appointments = phone.getByRole('group', { name: 'Próximas citas' });
  await drag(appointments, -500);
  expect(await appointments.evaluate((row) => [row.scrollLeft, row.clientWidth])).toEqual([500, 390]);

  // The card travels with the mouse, which is therefore let go over it.
  const accesses = phone.getByRole('group', { name: 'Accesos rápidos' });
  const book = accesses.getByRole('button', { name: 'Agendar cita médica' });
  await drag(book, -60);
  expect(await accesses.evaluate((row) => row.scrollLeft)).toBe(60);
  await expect(phone.getByRole('tab', { name: 'Inicio' })).toHaveAttribute('aria-selected', 'true');
  await drag(accesses.getByRole('button', { name: 'Ver mis promociones' }), 3);
  await expect(heading(phone, 'Promociones')).toBeVisible();

  await phone.getByRole('tab', { name: 'Tratamientos' }).click();
  // Without a scroll bar, only the arrow tells that the list goes on.
  await expect(heading(phone, 'Mis tratamientos')).toBeVisible();
  await expect(phone.getByRole('group', { name: 'Próximas citas' })).toBeHidden();
  await expect(phone.getByTestId('more-below').filter({ visible: true })).toBeVisible();
  await drag(phone.getByRole('button', { name: 'Empezar' }).first(), -280);
  await expect(phone.getByRole('tab', { name: 'Realizados' })).toHaveAttribute('aria-selected', 'true');
});

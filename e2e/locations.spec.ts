import type { Page } from '@playwright/test';
import { expect, expectAccessible, signedIn, test } from './journey';
import { openFromMenu } from './steps/menu';
import { inGuayaquil, setPhone } from './steps/phone';
import { press } from './steps/screen';

test.use(inGuayaquil);

const open = (page: Page) => openFromMenu(page, 'Ubicaciones');
const rows = (page: Page) => page.getByRole('button', { name: /^Agendar: Halbo/ });

test('the map shows all centres or the near ones, and a booking starts from one', async ({ page, backend }) => {
  await signedIn({ page });
  await open(page);
  const map = page.getByRole('region', { name: 'Mapa' });
  await expect(rows(page)).toHaveCount(6);
  await expect(map.locator('img.leaflet-tile-loaded').first()).toBeVisible();
  const toggle = (await page.getByRole('button', { name: 'Mostrar cercanos' }).boundingBox())!;
  const quito = map.getByRole('button', { name: 'Halbo La Pradera' });
  await expect.poll(async () => (await quito.boundingBox())?.y).toBeGreaterThan(toggle.y + toggle.height);
  await map.getByRole('button', { name: 'Halbo El Vergel' }).click();
  await expect(map.getByText('Av. Solano 210')).toBeVisible();
  await expectAccessible(page);

  await backend.answer({ path: 'agenda/centrosmedicos', drop: true, times: 2 });
  await press(page, 'Mostrar cercanos');
  await expect(page.getByRole('alert')).toContainText('No se ha podido conectar');
  await expectAccessible(page);
  await press(page, 'Reintentar');
  await expect(rows(page)).toHaveCount(4);
  await expect(map.getByRole('button', { name: 'Halbo Los Ceibos' })).toBeInViewport();
  expect((await backend.seen('centrosmedicos')).at(-1)?.query).toMatchObject({
    cercanos: 'S',
    latitudUbicacion: '-2.19',
    longitudUbicacion: '-79.883',
  });
  await expectAccessible(page);

  await press(page, 'Muéstrame todos');
  await press(page, 'Agendar: Halbo Los Ceibos');
  await press(page, /^Ana Ruiz Mora/);
  await expect(page.getByRole('button', { name: /Halbo Los Ceibos/i })).toBeVisible();

  // The next one begins where the patient usually goes.
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await press(page, 'Agendar cita médica');
  await press(page, /^Ana Ruiz Mora/);
  await expect(page.getByRole('button', { name: /Halbo Malecón/i })).toBeVisible();
});

test('centres that come late leave the map where the patient has moved it', async ({ page }) => {
  await signedIn({ page });
  let answer = () => {};
  const moved = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(/centrosmedicos/, (route) => moved.then(() => route.continue()));
  await open(page);
  const map = page.getByRole('region', { name: 'Mapa' });
  await map.hover();
  const user = map.locator('.map-user');
  await expect(user).toBeVisible();
  await page.mouse.down();
  await page.mouse.move(300, 350, { steps: 5 });
  await page.mouse.up();
  const left = await user.boundingBox();
  answer();
  await expect(map.getByRole('button', { name: 'Halbo El Vergel' })).toBeAttached();
  await expectAccessible(page);
  expect(await user.boundingBox()).toEqual(left);
});

test('a refused permission and a missing position are told; a new permission shows the near centres', async ({
  page,
}) => {
  await signedIn({ page });
  await setPhone(page, { permissions: { location: { answer: 'denied' } } });
  await open(page);
  await expect(page.getByRole('dialog', { name: 'Halbo necesita acceso a tu ubicación' })).toBeVisible();
  await press(page, 'Entendido');
  await expect(page.getByText('revise si está activo su ubicación')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Ubicaciones' })).toBeHidden();

  await setPhone(page, {
    permissions: { location: { answer: 'granted' } },
    position: { latitude: -3.99, longitude: -79.2 },
  });
  await open(page);
  await press(page, 'Entendido');
  await expect(page.getByText('No hay centrales médicas cerca de ti.')).toBeVisible();
  await expectAccessible(page);

  await setPhone(page, { position: null });
  await press(page, 'Muéstrame todos');
  await press(page, 'Mostrar cercanos');
  await expect(page.getByText('revise si esta activo su ubicación')).toBeVisible();
  await expect(rows(page)).toHaveCount(6);
});

test('the centres can be read without the map, which comes when it is asked for again', async ({ page }) => {
  await signedIn({ page });
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    await ((await response.text()).includes('leaflet-tile') ? route.abort() : route.fulfill({ response }));
  });
  await open(page);
  await expect(rows(page)).toHaveCount(6);
  await expect(page.getByRole('alert')).toContainText('No se ha podido conectar');
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await press(page, 'Reintentar');
  await expect(page.getByRole('button', { name: 'Halbo El Vergel', exact: true })).toBeVisible();
});

test('centres without codes or names leave no rows behind when the list changes', async ({ page, backend }) => {
  const centres = (count: number) => ({
    path: 'agenda/centrosmedicos',
    status: 200,
    body: { code: 200, success: true, data: Array(count).fill({ latitud: '-2.2', longitud: '-79.9' }) },
  });
  const booking = page.getByRole('button', { name: /^Agendar:/ });
  await signedIn({ page });
  await backend.answer(centres(3), { ...centres(1), times: 2 });
  await open(page);
  await expect(booking).toHaveCount(3);
  await press(page, 'Mostrar cercanos');
  await expect(booking).toHaveCount(1);
  await expectAccessible(page);
});

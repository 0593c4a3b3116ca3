import { expect, expectAccessible, signedIn, test } from './journey';

test('the sign-in can be used without sight or mouse', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Omitir' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Omitir' }).click();
  await page.getByRole('button', { name: 'Ingresar' }).click();
  await expect(page.getByRole('dialog', { name: 'Campos requeridos' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await page.getByRole('button', { name: 'Crear una cuenta' }).click();
  await expect(page.getByText('Correo electrónico *')).toBeVisible();
  await expectAccessible(page);
});

test('the way to a doctor can be used without sight or mouse', async ({ page }) => {
  await signedIn({ page });
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.getByRole('button', { name: 'Familia y amigos' }).click();
  await expect(page.getByText('Luis Paz Ruiz').locator('visible=true')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'Citas' }).click();
  await expect(page.getByText('Servicios')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Consulta médica' }).click();
  await page.getByRole('button', { name: /Ana Ruiz Mora/ }).click();
  await page.getByRole('button', { name: 'Presencial' }).click();
  await page.getByRole('button', { name: /^Especialidad/ }).click();
  await expect(page.getByText('Cardiología')).toBeVisible();
  await expectAccessible(page);
  await page.getByText('Cardiología').click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByRole('button', { name: 'Ver más horarios' }).first()).toBeVisible();
  await expectAccessible(page);
});

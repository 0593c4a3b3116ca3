import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect, signedIn, test } from './journey';

/** What would keep somebody out who sees little, or uses no mouse. */
const clear = async (page: Page) => {
  const { violations } = await new AxeBuilder({ page }).analyze();
  const grave = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  expect(grave.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 160)).join(' ')}`)).toEqual([]);
};

test('the door can be used without sight or mouse', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Omitir' })).toBeVisible();
  await clear(page);
  await page.getByRole('button', { name: 'Omitir' }).click();
  await page.getByRole('button', { name: 'Ingresar' }).click();
  await expect(page.getByRole('dialog', { name: 'Campos requeridos' })).toBeVisible();
  await clear(page);
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await page.getByRole('button', { name: 'Crear una cuenta' }).click();
  await expect(page.getByText('Correo electrónico *')).toBeVisible();
  await clear(page);
});

test('the way to a doctor can be used without sight or mouse', async ({ page }) => {
  await signedIn({ page });
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.getByRole('button', { name: 'Familia y amigos' }).click();
  await expect(page.getByText('Luis Paz Ruiz')).toBeVisible();
  await clear(page);
  await page.getByRole('tab', { name: 'Citas' }).click();
  await expect(page.getByText('Servicios')).toBeVisible();
  await clear(page);
  await page.getByRole('button', { name: 'Consulta médica' }).click();
  await page.getByRole('button', { name: /Ana Ruiz Mora/ }).click();
  await page.getByRole('button', { name: 'Presencial' }).click();
  await page.getByRole('button', { name: /^Especialidad/ }).click();
  await expect(page.getByText('Cardiología')).toBeVisible();
  await clear(page);
  await page.getByText('Cardiología').click();
  await clear(page);
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByRole('button', { name: 'Ver más horarios' }).first()).toBeVisible();
  await clear(page);
});

import type { Page } from '@playwright/test';
import { expect, signedIn, test } from './journey';

const toPatients = async (page: Page) => {
  await page.getByRole('tab', { name: 'Citas' }).click();
  await page.getByRole('button', { name: 'Consulta médica' }).click();
  await expect(page.getByRole('heading', { name: 'Escoge el paciente' })).toBeVisible();
};
const choose = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
/** A field of the form with what stands in it. */
const field = (page: Page, label: string, value: string) =>
  page.getByRole('button', { name: new RegExp(`${label}.*${value}`, 'i') });

test('a booking for a relative asks for him, and the next one starts from nothing', async ({ page, backend }) => {
  await signedIn({ page });
  await toPatients(page);
  await choose(page, 'Luis Paz Ruiz, Hijo'); // his father may have the same name
  await expect(field(page, 'Convenio', 'Plan Familiar')).toBeVisible();
  const [asked] = await backend.seen('comercial/paciente/convenios');
  expect(asked?.query).toMatchObject({ numeroIdentificacion: '0900000019', tipoFlujo: 'agenda/demanda' });

  await page.getByRole('button', { name: 'Presencial' }).click();
  await field(page, 'Especialidad', 'Elegir').click();
  await page.getByPlaceholder('Buscar especialidad').fill('pedia');
  await page.getByRole('dialog').getByRole('button', { name: 'Pediatría', exact: true }).click();
  await expect(field(page, 'Especialidad', 'Pediatría')).toBeVisible();

  await page.getByRole('tab', { name: 'Citas' }).click();
  await toPatients(page);
  await choose(page, 'Sara Paz Gil');
  await expect(field(page, 'Convenio', 'Seguro Andino')).toBeVisible();
  await expect(field(page, 'Especialidad', 'Elegir')).toBeVisible();
  await expect(page.getByRole('button', { pressed: true })).toHaveCount(0);
});

test('whose agreements can’t be read never books under those of somebody else', async ({ page, backend }) => {
  await signedIn({ page });
  await toPatients(page);
  await choose(page, 'Ana Ruiz Mora');
  await expect(field(page, 'Convenio', 'Plan Familiar')).toBeVisible();
  await page.getByRole('button', { name: 'Atrás' }).click();

  await backend.refuse('comercial/paciente/convenios', 'No encontramos los convenios.');
  await choose(page, 'Luis Paz Ruiz');
  await expect(page.getByText('No encontramos los convenios.')).toBeVisible();
  await expect(field(page, 'Convenio', 'Selecciona')).toBeVisible();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByRole('dialog', { name: 'Campos obligatorios' })).toContainText('• Convenio');
});

test('without a connection nobody can be chosen until the group has been read', async ({ page, backend }) => {
  await backend.answer({ path: 'perfil/migrupo', drop: true, times: 20 });
  await signedIn({ page });
  await toPatients(page);
  await expect(page.getByText('No se ha podido conectar con el servidor, revisa tu conexión a internet')).toBeVisible();
  await backend.reset();
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await choose(page, 'Sara Paz Gil');
  await expect(page.getByText('Elige la modalidad de la cita médica')).toBeVisible();
});

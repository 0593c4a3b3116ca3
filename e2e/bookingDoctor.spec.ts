import type { Locator, Page } from '@playwright/test';
import { today, writeDay } from '../src/core/dates';
import { expect, signedIn, test } from './journey';
import { leaveAppFor } from './steps/phone';

type Wish = { patient?: string; specialty?: string; agreement?: string; place?: Record<string, string> };

/** From the hub through the form, as a patient does it. */
const toDoctors = async (
  page: Page,
  { patient = 'Ana Ruiz', specialty = 'Cardiología', agreement, place = {} }: Wish = {},
) => {
  await signedIn({ page });
  await page.getByRole('tab', { name: 'Citas' }).click();
  await page.getByRole('button', { name: 'Consulta médica' }).click();
  await page.getByRole('button', { name: patient }).click();
  await page.getByRole('button', { name: 'Presencial' }).click();
  if (agreement) {
    await page.getByRole('button', { name: 'Convenio*' }).click();
    await page.getByRole('button', { name: agreement }).click();
  }
  await page.getByRole('button', { name: 'Especialidad*' }).click();
  await page.getByRole('button', { name: specialty }).click();
  for (const [field, choice] of Object.entries(place)) {
    await page.getByRole('button', { name: `${field}*` }).click();
    await page.getByRole('dialog').getByRole('button', { name: choice }).click();
  }
  await page.getByRole('button', { name: 'Continuar' }).click();
};
const day = (page: Page, ahead: number) =>
  page.getByRole('group', { name: 'Fecha de la cita' }).getByRole('button').nth(ahead);
const doctor = (page: Page, name: string) => page.getByRole('article', { name });
const [carla, mario, hugo] = ['Carla Andrea Vera Solís', 'Mario José Loor Pinto', 'Hugo René Andrade Soto'] as const;
const chosen = (page: Page) => page.getByRole('article', { name: 'Detalles de la cita' });
const nobody = 'No hay médicos disponibles este día.';

test('a relative gets an hour with a doctor, tomorrow', async ({ page, backend }) => {
  await toDoctors(page, { patient: 'Luis Paz' });
  await expect(day(page, 0)).toHaveAttribute('aria-pressed', 'true');
  await expect(day(page, 0)).toHaveAccessibleName(/^Hoy/);
  await day(page, 1).click();
  await page.getByRole('button', { name: `Ver más horarios de ${mario}` }).click();
  const last = page
    .getByRole('dialog', { name: 'Horarios:' })
    .getByRole('button', { name: /^\d\d:\d\d-/ })
    .last();
  const [hour] = (await last.innerText()).match(/\d\d:\d\d/)!;
  await last.click();
  await expect(page.getByRole('heading', { name: 'Revisa tus datos' })).toBeVisible();
  await expect(chosen(page)).toContainText(`${hour} - `);
  await expect(page.getByText('Dr(a) Loor Pinto')).toBeVisible();

  const [check] = await backend.seen('comercial/validacionFecha');
  expect(check?.body).toMatchObject({ idCliente: '7015', estaPagada: '' });
  const [, tomorrow] = await backend.seen('agenda/medicos/horarios');
  expect(tomorrow?.query).toMatchObject({
    idPaciente: '1019',
    online: 'N',
    codigoEspecialidad: '1',
    codigoServicio: '10',
    codigoPrestacion: '1001',
    codigoSucursal: '1',
    fechaSeleccionada: writeDay(today().add(1, 'day')),
    bloques: '1',
    soloDescuento: 'N',
    tipoFlujo: 'agenda/demanda',
  });
});

test('an hour that has been taken meanwhile is gone when the patient comes back from the checkout', async ({
  page,
  backend,
}) => {
  await toDoctors(page);
  await expect(doctor(page, carla)).toBeVisible();
  const answer = page.waitForResponse(/medicos\/horarios/);
  await day(page, 1).click();
  const [{ intervalos }] = (await (await answer).json()).data;
  const [first, second] = [0, 1].map((place) =>
    doctor(page, carla).getByRole('button', { name: `${intervalos[place].horaInicio} - ${intervalos[place].horaFin}` }),
  ) as [Locator, Locator];
  await second.click();
  await expect(day(page, 1)).toBeHidden();
  await expect(chosen(page)).toContainText(`${intervalos[1].horaInicio} - ${intervalos[1].horaFin}`);
  await page.request.post(`${backend.address}/digitales/v1/agenda/reservar`, {
    data: { numeroIdentificacion: '0900000050', codigoEspecialidad: 1, idIntervalos: intervalos[1].idIntervalo },
  });

  await page.getByRole('button', { name: 'Atrás' }).click();
  await expect(first).toBeVisible();
  await expect(second).toBeHidden();
  await expect(day(page, 1)).toHaveAttribute('aria-pressed', 'true');
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('who comes back from the checkout is still at his doctor, also when the hours are lost', async ({
    page,
    backend,
  }) => {
    await toDoctors(page);
    await day(page, 1).click();
    const hour = doctor(page, mario).getByRole('button', { name: /^15:00 - 15:30/ });
    await hour.click();
    await expect(page.getByRole('heading', { name: 'Revisa tus datos' })).toBeVisible();
    const answer = page.waitForResponse(/medicos\/horarios/);
    await backend.holding({ path: 'agenda/medicos/horarios' }, async () => {
      await page.getByRole('button', { name: 'Atrás' }).click();
      await expect(hour).toBeInViewport();
    });
    await answer;
    await expect(hour).toBeInViewport();

    await hour.click();
    await backend.answer({ path: 'agenda/medicos/horarios', drop: true });
    await page.getByRole('button', { name: 'Atrás' }).click();
    await expect(page.getByRole('alert')).toContainText('No se ha podido conectar con el servidor');
    await expect(hour).toBeInViewport();
  });
});

test('a list of doctors that was left open overnight begins with the new day, and offers no hours of the last', async ({
  page,
  backend,
}) => {
  await toDoctors(page);
  const tomorrow = (await day(page, 1).getAttribute('aria-label')) ?? '';
  await page.getByRole('button', { name: `Ver más horarios de ${carla}` }).click();
  await expect(page.getByRole('dialog', { name: 'Horarios:' })).toBeVisible();
  await backend.holding({ path: 'agenda/medicos/horarios' }, async () => {
    await leaveAppFor(page, 24);
    await expect(page.getByRole('dialog', { name: 'Horarios:' })).toHaveCount(0);
    await expect(doctor(page, carla)).toHaveCount(0);
  });
  await expect(day(page, 0)).toHaveAccessibleName(`Hoy, ${tomorrow}`);
  await expect(day(page, 0)).toHaveAttribute('aria-pressed', 'true');
  await expect(doctor(page, carla)).toBeVisible();
  const asked = (await backend.seen('agenda/medicos/horarios')).map(({ query }) => query.fechaSeleccionada);
  expect(new Set(asked).size).toBe(2);
});

test('the filter shows who gives a discount, and says so when nobody does', async ({ page }) => {
  await toDoctors(page);
  await day(page, 1).click();
  await expect(doctor(page, carla)).toContainText('Te atendiste con este doctor');
  await expect(doctor(page, mario)).not.toContainText('Te atendiste');
  await page.getByRole('button', { name: 'Con descuento' }).click();
  await expect(doctor(page, mario).getByRole('button', { name: '15:00 - 15:30, 20% de descuento' })).toHaveText(/20%/);
  await expect(doctor(page, carla)).toBeHidden();
  await day(page, 2).click();
  await expect(doctor(page, mario)).toBeVisible();
  await expect(doctor(page, carla)).toBeHidden();

  await page.getByRole('button', { name: 'Atrás' }).click();
  await page.getByRole('button', { name: 'Especialidad*' }).click();
  await page.getByRole('button', { name: 'Dermatología' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByRole('button', { name: 'Con descuento' }).click();
  await expect(page.getByText('Lo sentimos, no hay horarios con descuento disponibles para este día.')).toBeVisible();
});

test('the doctors of one day never stand under another, however late they come', async ({ page, backend }) => {
  await toDoctors(page, { specialty: 'Otorrinolaringología Pediátrica' });
  await expect(doctor(page, hugo)).toBeVisible();
  await day(page, 1).click();
  await expect(page.getByText(nobody)).toBeVisible();
  await day(page, 3).click();
  await expect(doctor(page, hugo)).toBeVisible();

  await backend.holding({ path: 'comercial/validacionFecha' }, async () => {
    await day(page, 4).click();
    await expect(day(page, 4)).toHaveAttribute('aria-pressed', 'true');
    await expect(doctor(page, hugo)).toBeHidden();
  });
  await expect(page.getByText(nobody)).toBeVisible();

  const asked = page.waitForRequest(/medicos\/horarios/);
  await backend.holding({ path: 'agenda/medicos/horarios' }, async () => {
    await day(page, 3).click();
    await asked;
    await day(page, 4).click();
    await expect(page.getByText(nobody)).toBeVisible();
  });
  await (await asked).response();
  await expect(doctor(page, hugo)).toBeHidden();
  await expect(page.getByText(nobody)).toBeVisible();
});

test('no filter opens a day that the insurer has refused', async ({ page, backend }) => {
  await toDoctors(page, { agreement: 'Seguro Andino' });
  await expect(doctor(page, carla)).toBeVisible();
  await day(page, 6).click();
  const notice = page.getByRole('dialog', { name: 'Información de tu seguro' });
  await expect(notice).toContainText('máximo 5 días.');
  await notice.getByRole('button', { name: 'Regresar' }).click();
  await expect(day(page, 6)).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByText(nobody)).toBeVisible();
  await page.getByRole('button', { name: 'Con descuento' }).click();
  await expect(page.getByText('Lo sentimos, no hay horarios con descuento disponibles para este día.')).toBeVisible();
  await expect(page.getByRole('article')).toHaveCount(0);
  expect(await backend.seen('agenda/medicos/horarios')).toHaveLength(2); // today's, and one beside the check
  expect(await backend.seen('comercial/validacionFecha')).toHaveLength(1);
});

test('a centre without free days says so, and leads back to the form', async ({ page, backend }) => {
  await toDoctors(page, {
    specialty: 'Odontología',
    place: { Ciudad: 'Samborondón', 'Central médica': 'Halbo Entre Ríos' },
  });
  const notice = page.getByRole('dialog', { name: 'Halbo' });
  await expect(notice).toContainText('No tienes Fechas Disponibles');
  await notice.getByRole('button', { name: 'Aceptar' }).click();
  await expect(page.getByRole('button', { name: 'Continuar' })).toBeVisible();
  expect(await backend.seen('agenda/medicos/horarios')).toEqual([]);
});

test('after a lost connection or a refusal the same day can be asked for again', async ({ page, backend }) => {
  const again = page.getByRole('button', { name: 'Reintentar' });
  await backend.answer({ path: 'agenda/fechasdisponibles', drop: true });
  await toDoctors(page);
  await expect(page.getByText('No se ha podido conectar con el servidor')).toBeVisible();
  await again.click();
  await expect(doctor(page, carla)).toBeVisible();

  await backend.refuse('comercial/validacionFecha', 'Tu seguro no responde.');
  await day(page, 2).click();
  await expect(page.getByText('Tu seguro no responde.')).toBeVisible();
  await backend.answer({ path: 'agenda/medicos/horarios', drop: true });
  await again.click();
  await expect(page.getByText('No se ha podido conectar con el servidor')).toBeVisible();
  await again.click();
  await expect(doctor(page, carla)).toBeVisible();
  await expect(day(page, 2)).toHaveAttribute('aria-pressed', 'true');
});

test('servers that ask for a newer app get their notice, among the doctors and on the form', async ({
  page,
  backend,
}) => {
  const notice = page.getByRole('dialog', { name: 'Actualización' });
  const outdated = (path: string) =>
    backend.answer({ path, body: { code: 203, success: true, message: 'Actualiza.' } });
  await outdated('agenda/fechasdisponibles');
  await toDoctors(page);
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Atrás' }).click();
  await outdated('comercial/validaCondicionConvenio');
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(notice).toBeHidden();
});

test('only the back key asks before it leaves', async ({ page }) => {
  await toDoctors(page);
  await expect(doctor(page, carla)).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Seguir agendando' }).click();
  await expect(doctor(page, carla)).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Regresar de todos modos' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(doctor(page, carla)).toBeVisible();
  await page.getByRole('button', { name: 'Atrás' }).click();
  await expect(page.getByRole('button', { name: 'Continuar' })).toBeVisible();
});

import type { Page, Route } from '@playwright/test';
import { ana, expect, expectAccessible, signedIn, test } from './journey';
import { card, openMyAppointments } from './steps/appointments';
import { confirmCheckout } from './steps/booking';
import { pressOn } from './steps/packages';
import { payByCard } from './steps/payments';
import { heading, press, scrollTo, shown } from './steps/screen';

const entry = (page: Page, text: string) => page.getByRole('button', { name: text });
const openEntry = async (page: Page, text: string) => {
  await scrollTo(page, entry(page, text));
  await entry(page, text).click();
};
const openInbox = (page: Page) => press(page, /^Notificaciones/);
const atHome = (page: Page) => expect(heading(page, 'Accesos rápidos')).toBeVisible();

/** Starts the app from a push, on a device that the provider reports twice. */
const startFrom = async (page: Page, data: string) => {
  await page.addInitScript(
    (opened) => {
      globalThis.halboPhone = { push: { deviceId: 'device-1', newUser: true, opened } };
    },
    { id: data, data },
  );
  await page.reload();
};

test('the inbox marks what is opened, the bell follows, and each entry leads on', async ({ page, backend }) => {
  await signedIn({ page });
  await openMyAppointments(page, 'Historial'); // which the entries don't lead back to
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await press(page, 'Notificaciones, 3 sin leer');
  await expect(entry(page, 'Sin leer')).toHaveCount(3);
  await expectAccessible(page);

  const appointment = card(page, 'Dermatología, Ana');
  const answerAfterwards = async (route: Route) => {
    await expect(appointment).toBeVisible();
    await route.continue();
  };
  await page.route(/bandeja\/leido/, answerAfterwards, { times: 1 });
  await backend.refuse('notificaciones/bandeja/leido', 'No se pudo marcar.');
  for (const unread of [3, 2]) {
    await entry(page, 'Agendaste una cita').click();
    await expect(appointment).toBeVisible();
    await press(page, 'Atrás');
    await expect(entry(page, 'Sin leer')).toHaveCount(unread);
  }

  await entry(page, 'control de pediatría de Luis').click();
  await expect(page.getByRole('button', { name: 'Especialidad*' })).toContainText('Pediatría');
  expect((await backend.seen('paciente/convenios')).at(-1)?.query.numeroIdentificacion).toBe('0900000019');
  await press(page, 'Atrás');

  await entry(page, 'Compraste una promoción').click();
  await expect
    .poll(async () => (await backend.seen()).some(({ query }) => query.secuenciaPaquetePaciente === '801'))
    .toBe(true);
  await press(page, 'Atrás');
  await openEntry(page, 'La videoconsulta de Luis');
  await expect(page.getByRole('dialog')).toContainText('Esta cita ya está pagada.');
  await press(page, 'Aceptar');
  expect(await backend.seen('bandeja/leido')).toHaveLength(3);
  await press(page, 'Atrás');

  await press(page, 'Notificaciones, 1 sin leer');
  await entry(page, 'Tu cita de cardiología está pendiente').click();
  await confirmCheckout(page);
  await payByCard(page);
  expect((await backend.seen('crear_pretransaccion')).at(-1)?.body).toMatchObject({ codigoConvenio: 15 });
  await press(page, /inicio$/);
  await expect(card(page, 'Cardiología, Ana')).toContainText('Cita Pagada');
  await press(page, 'Notificaciones');
  await entry(page, 'Revisa tus órdenes').click();
  await expect(heading(page, 'Mis tratamientos')).toBeVisible();
});

test('a promotion is bought for its own treatment, whichever was opened last', async ({ page, backend }) => {
  await signedIn({ page });
  await card(page, 'Tratamiento de').first().getByRole('button').first().click();
  await press(page, 'Atrás');
  await openInbox(page);
  await openEntry(page, 'promoción del mes');
  await expect(shown(page, 'Esta promoción ya no está vigente.')).toBeVisible();
  const [asked] = await backend.seen('tratamientos/notificaciones');
  expect(asked?.query).toMatchObject({ tipoFiltro: 'ID_REFERENCIAL', valorFiltro: '3' });
  await press(page, 'Entendido');

  const valued = async () => {
    const requests = await backend.seen('valorizacion_servicio');
    return [...new Set(requests.map(({ path }) => path.split('/').at(-2)))];
  };
  await entry(page, 'un regalo').click();
  await page.getByRole('button', { name: 'Toca para abrir tu regalo' }).click();
  await expect.poll(valued).toEqual(['703']);
  await press(page, 'Atrás');
  await openInbox(page);
  await entry(page, 'Completa tu tratamiento').click();
  await expect.poll(valued).toEqual(['703', '701']);
});

test("a relative's package is opened from the inbox and booked for him", async ({ page, backend }) => {
  const datosNotificacion = { idPaciente: 1019, nombrePaciente: 'LUIS PAZ RUIZ', secuenciaPaquetePaciente: 803 };
  const bought = { codigoNotificacion: 1, categoria: 'PAQUETE_COMPRADO', estado: 'LEIDO', datosNotificacion };
  await signedIn({ page });
  await backend.answer({ path: 'notificaciones/bandeja', body: { code: 200, success: true, data: [bought] } });
  await openInbox(page);
  await entry(page, 'Compraste una promoción').click();
  await expect(heading(page, 'Pendientes')).toBeVisible();
  await pressOn(page, 'Videoconsulta De Pediatría', 'Agendar');
  await expect
    .poll(async () => (await backend.seen('agenda/medicos/horarios')).at(-1)?.query)
    .toMatchObject({ idPaciente: '1019' });
});

test("Eva's inbox is called empty only when the server says so", async ({ page, backend }) => {
  await signedIn({ page }, { identification: '0900000027', password: 'Clave123' });
  await backend.answer({ path: 'notificaciones/bandeja', body: '<html>' });
  await openInbox(page);
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(shown(page, 'No tienes notificaciones')).toHaveCount(0);
  await press(page, 'Reintentar');
  await expect(shown(page, 'No tienes notificaciones')).toBeVisible();
  await press(page, 'Volver al inicio');
  await atHome(page);
});

test('an opened push leads once to its message or to the inbox', async ({ page, backend }) => {
  await signedIn({ page });
  await backend.answer({ path: 'seguridad/controlVersion', delayMs: 20_000 }); // a push waits for no version check
  await startFrom(page, '731757-55-900');
  await expect(heading(page, 'Paga tu cita')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Salir' })).toBeVisible();
  await expectAccessible(page);
  expect((await backend.seen('ingresoDispositivosUsuario'))[0]?.body).toEqual({
    secuencia: null,
    virUsu: ana.identification,
    deviceId: 'device-1',
  });
  await press(page, 'Pagar');
  await expect(heading(page, 'Mis citas')).toBeVisible();
  await press(page, 'Atrás');
  await atHome(page);
  await page.reload();
  await expect(card(page, 'Cardiología, Ana')).toBeVisible();

  await startFrom(page, '731689');
  await expect(heading(page, 'Notificaciones')).toBeVisible();
  await startFrom(page, '1000067847-1-501');
  await expect(page.getByRole('button', { name: 'Enviar' })).toBeVisible();
  await startFrom(page, '829385-3');
  await expect(shown(page, 'Esta promoción ya no está vigente.')).toBeVisible();
  await startFrom(page, '829385-2');
  await expect(page.getByRole('button', { name: 'Toca para abrir tu regalo' })).toBeVisible();
  const asked = (await backend.seen('tratamientos/notificaciones')).at(-1);
  expect(asked?.query).toMatchObject({ tipoFiltro: 'ID_COLA', valorFiltro: '2' });
});

test('a turn is confirmed from its message, which can always be left', async ({ page, backend }) => {
  await signedIn({ page });
  await backend.answer({ path: 'configuraciones', drop: true, times: 50 });
  await startFrom(page, '775120-54');
  await expect(page.getByRole('alert')).toContainText('No se ha podido conectar con el servidor');
  await press(page, 'Salir');
  await atHome(page);

  await backend.reset();
  await startFrom(page, '775120-55');
  await expect(heading(page, 'Tu cita se acerca')).toBeVisible();
  await backend.refuse('agenda/confirmaTurno', 'No pudimos confirmar tu turno.');
  await press(page, 'Entendido');
  await expect(page.getByRole('dialog')).toContainText('No pudimos confirmar tu turno.');
  await press(page, 'Aceptar');
  await expect(page.getByRole('button', { name: 'Salir' })).toBeVisible();
  await press(page, 'Entendido');
  await atHome(page);
  expect((await backend.seen('configuraciones'))[0]?.query).toMatchObject({ codigoPantalla: '6', valorFiltro: '55' });
  expect((await backend.seen('confirmaTurno'))[1]?.body).toEqual({ idReserva: 502, esNotificacion: 'S' });

  await startFrom(page, '775084-55'); // which only reminds
  await press(page, 'Entendido');
  await atHome(page);
  expect(await backend.seen('confirmaTurno')).toHaveLength(2);
});

import type { Page } from '@playwright/test';
import { type Backend, eva, expect, expectAccessible, type Rule, signedIn, test } from './journey';
import { bookAnHour, bookIn, confirmCheckout, pickHour } from './steps/booking';
import { openPackages } from './steps/packages';
import { enterKushkiCard, enterNuveiCard, openCardForm, payByCard, payWith, toSavedCards } from './steps/payments';
import { heading, press } from './steps/screen';
import { confirmForm, demandPaymentAtOnce, openTherapies, openTreatment, tick } from './steps/treatments';

const mustPay = { agreement: 'Seguro Pacífico' };
const pay = /^Pagar \$/;
const perhapsPaid = 'Es posible que ya hayas pagado';

const charges = (backend: Backend) => backend.seen('registrar_pago');
const releases = (backend: Backend) =>
  backend.seen('agenda/').then((all) => all.filter(({ path }) => /eliminar/.test(path)));
const atHome = (page: Page) => expect(heading(page, 'Accesos rápidos')).toBeVisible();
const answer = (page: Page, name: string, choice: string) => press(page.getByRole('dialog', { name }), choice);
const unknown = (page: Page, choice: string) => answer(page, 'No pudimos confirmar tu pago', choice);

/** The money is taken, unless the rule says otherwise, and the app doesn't hear of it. */
const loseCharge = (backend: Backend, rule: Partial<Rule> = { drop: true }) =>
  backend.answer({ path: 'facturacion/registrar_pago', carriedOut: true, ...rule });

const toDoubtedInvoice = async (page: Page, backend: Backend, rule?: Partial<Rule>) => {
  await signedIn({ page });
  await bookAnHour(page, mustPay);
  await toSavedCards(page);
  await loseCharge(backend, rule);
  await payWith(page, '****0004');
  await unknown(page, 'Seguir aquí');
  await press(page, 'Atrás');
  await expect(heading(page, 'Datos de facturación')).toBeVisible();
};
const toAnotherHour = async (page: Page) => {
  await page.goBack();
  await expect(heading(page, 'Revisa tus datos')).toBeVisible();
  await press(page, 'Atrás');
};
const leaveInvoice = async (page: Page) => {
  await press(page, 'Atrás');
  await expect(page.getByRole('dialog')).toContainText('no eliminaremos');
  await press(page, 'Volver al inicio');
  await atHome(page);
};

test.beforeEach(({ backend }) => backend.allowRepeats());

test('a possibly paid hour is not released from its invoice, nor from the next one', async ({ page, backend }) => {
  await toDoubtedInvoice(page, backend);
  await page.goBack();
  await confirmCheckout(page);
  await expect(page.getByRole('dialog', { name: perhapsPaid })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Pagar de todos modos');
  await leaveInvoice(page);
  expect(await releases(backend)).toEqual([]);
  expect(await charges(backend)).toHaveLength(1);
});

test('a paid hour is not released because the browser sent the charge twice and heard a refusal', async ({
  page,
  backend,
}) => {
  await backend.reset(); // repeats are refused again
  await signedIn({ page }, eva);
  await bookIn(page, 'Quito', 'La Pradera');
  await openCardForm(page);
  await loseCharge(backend, { hangUp: true });
  await enterKushkiCard(page);
  await expect(page.getByRole('dialog')).toContainText('ya fue registrado');
  expect(await charges(backend)).toHaveLength(2);
  await press(page, 'Aceptar');
  await press(page, 'Atrás');
  await expect(heading(page, 'Datos de facturación')).toBeVisible();
  await leaveInvoice(page);
  expect(await releases(backend)).toEqual([]);
});

test('another hour replaces a possibly paid one only after a warning, and inherits the doubt', async ({
  page,
  backend,
}) => {
  await toDoubtedInvoice(page, backend);
  await toAnotherHour(page);
  await pickHour(page, { ahead: 2 });
  await confirmCheckout(page);
  await expect(page.getByRole('dialog', { name: perhapsPaid })).toContainText('podrías perder ese pago');
  expect(await backend.seen('agenda/reservar')).toHaveLength(1);

  const data = { codigoReserva: 999, permitePago: 'S', aplicaProntoPago: 'S' };
  await backend.answer(
    { path: 'agenda/reservar', body: { code: 200, success: true, data } },
    { path: 'facturacion/crear_pretransaccion', body: { code: 200, success: true, data: { codigoPreTransaccion: 1 } } },
  );
  await press(page, 'Cambiar de todos modos');
  await answer(page, perhapsPaid, 'Pagar de todos modos');
  await leaveInvoice(page);
  expect(await releases(backend)).toEqual([]);
});

// A browser that hears nothing repeats the move by itself, and then hears a refusal.
for (const lost of ['drop', 'hangUp']) {
  test(`the doubt outlasts a move whose answer is lost too (${lost})`, async ({ page, backend }) => {
    await toDoubtedInvoice(page, backend, { drop: true, carriedOut: false });
    await toAnotherHour(page);
    await pickHour(page, { ahead: 2 });
    await confirmCheckout(page);
    await backend.answer({ path: 'agenda/reservar', carriedOut: true, [lost]: true });
    await press(page, 'Cambiar de todos modos');
    await press(page, 'Aceptar');
    await press(page.getByRole('article', { name: 'Cardiología, Ana' }).first(), 'Pagar');
    await expect(page.getByRole('dialog', { name: perhapsPaid })).toBeVisible();
  });
}

test('who may have paid is not told to start again when another hour cannot be priced', async ({ page, backend }) => {
  await toDoubtedInvoice(page, backend);
  await toAnotherHour(page);
  await backend.answer({ path: 'agenda/precio', drop: true, times: 2 });
  await pickHour(page, { ahead: 2 });
  await expect(page.getByRole('dialog')).toContainText('revisa tus próximas citas');
  await expect(page.getByRole('dialog')).not.toContainText('no se completó');
});

test('the checkout warns before a link, and makes it for the same reservation', async ({ page, backend, context }) => {
  await context.grantPermissions(['clipboard-write']);
  await signedIn({ page });
  await bookAnHour(page, mustPay);
  await openCardForm(page);
  await loseCharge(backend, { drop: true, carriedOut: false });
  await enterNuveiCard(page);
  await unknown(page, 'Seguir aquí');
  await press(page, 'Atrás');
  await expect(heading(page, 'Datos de facturación')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Revisa tus datos')).toBeVisible();
  await expect(page.getByText('Tu cita ya está reservada para este horario.', { exact: true })).toBeVisible();
  await press(page, 'Enviar link');
  await press(page, 'Copiar link');
  await answer(page, perhapsPaid, 'Pagar de todos modos');
  await expect(heading(page, 'Generaste un link de pago')).toBeVisible();
  expect(await backend.seen('agenda/reservar')).toHaveLength(1);
});

for (const [way, take, request] of [
  ['the card', (page: Page) => press(page, pay), 'registrar_pago'],
  ['PlaceToPay', (page: Page) => press(page, /^Click aquí/), 'crear_transaccion_virtual'],
  [
    'a link',
    async (page: Page) => {
      for (const name of ['¿Problemas para realizar el pago?', 'Enviar link', 'Copiar link']) await press(page, name);
    },
    'confirmaTurno',
  ],
] as const) {
  test(`from Kushki's form, ${way} warns first and then goes on`, async ({ page, backend }) => {
    await signedIn({ page }, eva);
    await bookIn(page, 'Quito', 'La Pradera');
    await openCardForm(page);
    await loseCharge(backend, { status: 500, body: { status: 500, message: '' } });
    await enterKushkiCard(page);
    await unknown(page, 'Seguir aquí');
    const sent = async () => (await backend.seen(request)).length;
    const before = await sent();
    await take(page);
    await expect(page.getByRole('dialog', { name: perhapsPaid })).toBeVisible();
    expect(await sent()).toBe(before);
    await press(page, 'Pagar de todos modos');
    await expect.poll(sent).toBe(before + 1);
  });
}

test('a code whose answer is lost is sent again only after a warning', async ({ page, backend }) => {
  await signedIn({ page });
  await bookAnHour(page);
  await toSavedCards(page);
  await payWith(page, '****0003');
  await backend.answer({ path: 'facturacion/tarjetas/verificacion', status: 500 });
  await page.getByRole('textbox', { name: 'Código de seguridad (OTP)' }).fill('123456');
  await press(page, 'Confirmar pago');
  await expect(page.getByRole('dialog')).toContainText(/no pudo atender tu solicitud.*posible que el cobro sí/s);
  await unknown(page, 'Seguir aquí');
  await press(page, 'Confirmar pago');
  await answer(page, perhapsPaid, 'Pagar de todos modos');
  await expect(heading(page, 'Cita agendada')).toBeVisible();
});

test('a notified hour that the list still calls unpaid warns on its card, and once it is paid it says so', async ({
  page,
  backend,
}) => {
  const fromNotification = async () => {
    await page.getByRole('button', { name: /^Notificaciones/ }).click();
    await press(page, /Tu cita de cardiología está pendiente de pago/);
    await confirmCheckout(page);
  };
  const card = page.getByRole('article', { name: 'Cardiología, Ana' });
  await signedIn({ page });
  await fromNotification();
  await loseCharge(backend, { drop: true, carriedOut: false });
  await payByCard(page);
  await unknown(page, 'Ir al inicio');

  await press(card, 'Eliminar cita');
  await expect(page.getByRole('dialog')).toContainText('Es posible que ya la hayas pagado');
  await press(page, 'Cancelar');
  await press(card, 'Pagar');
  await answer(page, perhapsPaid, 'Pagar de todos modos');
  await loseCharge(backend);
  await payByCard(page);
  await unknown(page, 'Ir al inicio');
  await expect(card).toContainText('Cita Pagada');

  // A notification may keep what was true when it was sent.
  await page.route('**/notificaciones/**', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('"esPagada":"S"', '"esPagada":"N"') });
  });
  await fromNotification();
  await answer(page, 'Este pago ya está hecho', 'Ir al inicio');
  await atHome(page);
});

test('possibly paid therapies are not released', async ({ page, backend }) => {
  await signedIn({ page });
  await openTherapies(page);
  await tick(page, 4, 5);
  await press(page, 'Agendar');
  await confirmForm(page);
  for (const ahead of [1, 2]) {
    await pickHour(page, { ahead });
    await expect(heading(page, '¡Listo!')).toBeVisible();
    await press(page, ahead < 2 ? 'Continuar' : 'Revisar');
  }
  await demandPaymentAtOnce(page);
  await confirmCheckout(page);
  await loseCharge(backend);
  await payByCard(page);
  await unknown(page, 'Seguir aquí');
  await press(page, 'Atrás');
  await expect(heading(page, 'Datos de facturación')).toBeVisible();
  await leaveInvoice(page);
  expect(await releases(backend)).toEqual([]);
});

test('a package that may be paid warns when it is bought afresh, but not for another patient', async ({
  page,
  backend,
}) => {
  const buyFor = async (patient: string) => {
    await openPackages(page, 'Comprar promociones');
    for (const name of ['Piel Sana', 'Continuar', patient]) await page.getByRole('button', { name }).first().click();
  };
  await signedIn({ page });
  await buyFor('Ana Ruiz');
  await loseCharge(backend);
  await payByCard(page);
  await unknown(page, 'Ir al inicio');
  await buyFor('Ana Ruiz');
  await answer(page, perhapsPaid, 'Ir al inicio');
  await buyFor('Luis Paz');
  await toSavedCards(page);
  await payWith(page, '****0004');
  await expect(heading(page, 'Promoción comprada')).toBeVisible();
  expect(await charges(backend)).toHaveLength(2);
});

test('a treatment that may be paid warns when it is bought afresh, and when one of its therapies is', async ({
  page,
  backend,
}) => {
  const buy = async () => {
    await openTreatment(page, 'TERAPIA FÍSICA');
    await press(page, 'Ver tratamiento');
    await press(page, 'Comprar');
  };
  await signedIn({ page });
  await buy();
  await loseCharge(backend, { drop: true, carriedOut: false });
  await payByCard(page);
  await unknown(page, 'Ir al inicio');
  await buy();
  await answer(page, perhapsPaid, 'Ir al inicio');

  await openTherapies(page);
  await tick(page, 4);
  await press(page, 'Agendar');
  await confirmForm(page);
  await pickHour(page);
  await press(page, 'Revisar');
  await confirmCheckout(page);
  await expect(page.getByRole('dialog', { name: perhapsPaid })).toBeVisible();
});

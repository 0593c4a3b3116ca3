import type { Page } from '@playwright/test';
import { type Backend, expect, signedIn, test } from './journey';
import { card, openMyAppointments } from './steps/appointments';
import { toSpecialties } from './steps/assistant';
import { choosePriorityHour, confirmCheckout, pickHour, toDoctors, toPriorityHours } from './steps/booking';
import { fillAddress } from './steps/delivery';
import { consent, openExternalOrders, orderCard, pickSlot } from './steps/externalOrders';
import { openFromMenu } from './steps/menu';
import { filterBy, openOrders, pressOnLine } from './steps/orders';
import { openPackages, pressOn } from './steps/packages';
import { openCardForm, payByCard } from './steps/payments';
import { inGuayaquil } from './steps/phone';
import { heading, press } from './steps/screen';
import { confirmForm, line, openTherapies, openTreatment, tick } from './steps/treatments';

test.use(inGuayaquil);

type Steps = (page: Page) => Promise<unknown>;
/** `begin` leads from the home to the last step, where the patient either leaves for the home or finishes. */
type Way = { name: string; begin: Steps; leave: Steps; finish: Steps };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tap = (page: Page, name: string | RegExp) => button(page, name).click();
const goHome = (page: Page) => page.getByRole('tab', { name: 'Inicio' }).click();
const invoice = (page: Page) => button(page, /^Continuar \$/);
const result = (page: Page) => button(page, /^(Ir al inicio|Volver al inicio|Ir a mis promociones)$/);

/** Goes on from a form that fills itself in. */
const acceptForm = async (page: Page) => {
  await expect(button(page, 'Central médica*: Halbo')).toBeVisible();
  await press(page, 'Continuar');
  await pickHour(page);
};

const booking = (name: string, begin: Steps): Way => ({
  name,
  begin,
  leave: async (page) => {
    await expect(heading(page, 'Revisa tus datos')).toBeVisible();
    await expect(button(page, /^(Pagar|Agendar|Continuar|Confirmar)$/)).toBeEnabled();
    await goHome(page);
  },
  finish: async (page) => {
    await confirmCheckout(page);
    await expect(invoice(page).or(result(page))).toBeVisible();
  },
});

const payment = (name: string, begin: Steps): Way => ({
  name,
  begin,
  leave: async (page) => {
    await openCardForm(page);
    await press(page, 'Atrás');
    await expect(invoice(page)).toBeVisible();
    await press(page, 'Atrás');
    await expect(invoice(page)).toBeHidden();
    await goHome(page);
  },
  finish: async (page) => {
    await payByCard(page);
    await expect(result(page).first()).toBeVisible();
  },
});

// Neighbours differ in patient, agreement, modality or order, so that what one leaves behind would show in the next.
const ways: Way[] = [
  booking('the form', async (page) => {
    await toDoctors(page, { specialty: 'Ginecología', agreement: 'Seguro Andino', virtual: true });
    await press(page, 'Sí');
    await press(page, 'Agendar esta orden');
    await pickHour(page);
  }),
  booking("a package's service", async (page) => {
    await openPackages(page, 'Mis promociones');
    await pressOn(page, 'Chequeo Integral Mujer', 'Ver promoción');
    await pressOn(page, 'Consulta De Ginecología', 'Agendar');
    await acceptForm(page);
  }),
  booking('a centre on the map', async (page) => {
    await openFromMenu(page, 'Ubicaciones');
    await press(page, 'Agendar: Halbo Los Ceibos');
    await tap(page, 'Luis Paz');
    await tap(page, 'Presencial');
    await tap(page, 'Especialidad*');
    await tap(page, 'Cardiología');
    await expect(button(page, 'Central médica*: Halbo Los Ceibos')).toBeVisible();
    await acceptForm(page);
  }),
  booking('a change of date', async (page) => {
    await press(card(page, 'Dermatología, Ana'), 'Más opciones');
    await press(page, 'Cambiar fecha de la cita');
    await acceptForm(page);
  }),
  booking('a reminder in the inbox', async (page) => {
    await press(page, /^Notificaciones/);
    await tap(page, 'control de pediatría de Luis');
    await acceptForm(page);
  }),
  booking('an order', async (page) => {
    await openOrders(page, 'Imágenes y procedimientos');
    await filterBy(page, 'Luis');
    await pressOnLine(page, 'Radiografía De Mano', 'Agendar');
    await acceptForm(page);
  }),
  booking('a favourite doctor', async (page) => {
    await openFromMenu(page, 'Doctores favoritos');
    await tap(page, 'Reservar Cita');
    await acceptForm(page);
  }),
  booking('a dental session', async (page) => {
    await openTreatment(page, 'ODONTOLOGÍA', 'Luis Paz');
    await press(card(page, 'Sesión 3'), 'Ver sesión');
    await press(page, 'Agendar');
    await press(page, 'Ver Médicos: Halbo Los Ceibos');
    await pickHour(page);
  }),
  {
    ...booking('several therapies', async (page) => {
      await openTherapies(page);
      await tick(page, 4, 5);
      await press(page, 'Agendar');
      await confirmForm(page);
      for (const ahead of [1, 2]) {
        await pickHour(page, { ahead });
        await expect(heading(page, '¡Listo!')).toBeVisible();
        await press(page, ahead < 2 ? 'Continuar' : 'Revisar');
      }
      await expect(card(page, 'Precio')).toContainText('$20.00');
    }),
    leave: async (page) => {
      await goHome(page);
      await press(page, 'Regresar y eliminar');
      await expect(heading(page, 'Revisa tus datos')).toBeHidden();
      await goHome(page);
    },
  },
  booking('the assistant', async (page) => {
    await press(page, 'Agendamiento inteligente');
    await toSpecialties(page, 'Luis Paz', 'Plan Familiar');
    await press(page, 'Cardiología');
    await button(page, /^Elegir/)
      .first()
      .click();
  }),
  booking("a treatment's line", async (page) => {
    await openTreatment(page, 'GINECOLOGÍA');
    await press(await line(page, 'Ecografía Pélvica'), 'Agendar');
    await acceptForm(page);
  }),
  {
    name: 'priority attention',
    begin: async (page) => {
      await toPriorityHours(page, 'Luis Paz');
      await choosePriorityHour(page, '01:00 - 01:30');
    },
    leave: async (page) => {
      await page.keyboard.press('Escape');
      await goHome(page);
    },
    finish: async (page) => {
      await press(page, 'Reservar');
      await expect(result(page)).toBeVisible();
    },
  },
  booking('a past appointment', async (page) => {
    await openMyAppointments(page, 'Historial');
    await press(card(page, 'Cardiología, Ana'), 'Reagendar');
    await acceptForm(page);
  }),
  payment('the purchase of a package', async (page) => {
    await openPackages(page, 'Comprar promociones');
    await page.getByPlaceholder('Buscar plan preventivo').fill('garganta');
    await tap(page, 'Oído Y Garganta Infantil');
    await press(page, 'Continuar');
    await tap(page, 'Luis Paz Ruiz');
  }),
  payment("an appointment's payment", (page) => press(card(page, 'Cardiología, Ana'), 'Pagar')),
  payment("an outside order's payment", async (page) => {
    await openExternalOrders(page);
    await filterBy(page, 'Luis');
    await press(orderCard(page, 618), 'Pagar');
  }),
  payment('the purchase of a treatment', async (page) => {
    await openTreatment(page, 'TRAUMATOLOGÍA');
    await press(page, 'Ver promoción');
    await press(page, 'Comprar');
  }),
  payment("an outside order's visit", async (page) => {
    await openExternalOrders(page);
    await press(orderCard(page, 615), 'Solicitar');
    await consent(page);
    await pickSlot(page, '07:00 - 08:00');
    await press(page, 'Confirmar y pagar');
  }),
  payment("the laboratory's payment", async (page) => {
    await openOrders(page, 'Laboratorio');
    await pressOnLine(page, 'Exámenes De Laboratorio', 'Pagar');
    await press(page, /^Pagar \$/);
  }),
  {
    name: 'a home delivery',
    begin: async (page) => {
      await page.getByRole('tab', { name: 'Domicilio' }).click();
      await expect(button(page, /Guayaquil/)).toBeVisible();
      await press(page, /^Selecciona el paciente/);
      await page.getByRole('dialog').getByText('Luis Paz').click();
      await fillAddress(page);
    },
    leave: (page) => press(page, 'Atrás'),
    finish: async (page) => {
      await press(page, 'Solicitar');
      await expect(page.getByRole('dialog')).toContainText('te llamará');
    },
  },
  payment('a payment from the inbox', async (page) => {
    await press(page, /^Notificaciones/);
    await tap(page, 'Tu cita de cardiología está pendiente');
    await confirmCheckout(page);
  }),
  payment("a home visit's payment", (page) =>
    press(card(page, 'Laboratorio a domicilio, Ana').filter({ hasText: 'Pagar' }).first(), 'Pagar'),
  ),
];

/** The home asks these whenever it comes into view. */
const ofTheHome =
  /citasVigentes|reservas\/ingresos|notificaciones\/cantidad|controlVersion|politicas|migrupo|"esResumen":"S"/;
/** Numbers that the backend hands out one after the other, and so differ from run to run. */
const issued = /(?<=(?:Reservas?|Transaccion|reserva\/)"?:?"?\[?)2\d{3}\b/gi;
/** A new card's token and reference differ too, and the tracking code is missing for as long as the home checks the version. */
const passing = ['token', 'transaction_reference', 'codigoRastreo'];
const decisive = /^(POST|PUT) \S+\/(agenda|comercial|domicilio|facturacion|tratamientos)\//;

const lasting = (name: string, value: unknown) => (passing.includes(name) ? undefined : value);
const without = (all: string[], others: string[]) => all.filter((one) => !others.includes(one));
const requests = async (backend: Backend) =>
  (await backend.seen('/digitales/')).map(
    ({ method, path, query, body }) => `${method} ${path} ${JSON.stringify([query, body], lasting)}`,
  );

/**
 * Takes a whole way, and gives what reads its requests. Numbers that were known before it stay as they are, and so
 * stand out.
 */
const take = async (way: Way, page: Page, backend: Backend) => {
  await expect(card(page, 'Cardiología, Ana')).toBeVisible();
  const before = await requests(backend);
  const known: string[] = before.join().match(issued) ?? [];
  await way.begin(page);
  await way.finish(page);
  return async () =>
    (await requests(backend))
      .slice(before.length)
      .filter((one) => !ofTheHome.test(one))
      .map((one) => one.replace(issued, (number) => (known.includes(number) ? number : 'new')));
};

for (const [place, first] of ways.entries()) {
  const second = ways[(place + 1) % ways.length]!;

  test(`whoever abandons ${first.name} takes nothing of it into ${second.name}`, async ({ page, backend }) => {
    await signedIn({ page });
    await first.begin(page);
    await first.leave(page);
    const afterFirst = await (await take(second, page, backend))();

    await page.goto('about:blank');
    await backend.reset();
    await page.goto('/');
    const alone = await take(second, page, backend);

    // The last screen may still be reading, and what the first way has read need not be read again.
    await expect.poll(async () => without(afterFirst, await alone())).toEqual([]);
    expect(without(await alone(), afterFirst).filter((one) => decisive.test(one))).toEqual([]);
  });
}

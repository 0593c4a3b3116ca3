import { html } from 'hono/html';
import { answered, type Handler } from '../server/api';
import { dueOf, payableBill, payBill } from '../world/billing';
import { cardIs, type World } from '../world/world';

const page = async (title: string, content: unknown) =>
  new Response(
    String(
      await html`<!doctype html>
<html lang="es">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <style>
      html { scrollbar-width: thin; }
      body { font: 16px/1.5 system-ui, sans-serif; color: #0A2240; margin: 0 auto; max-width: 28rem; padding: 16px; }
      h1 { font-size: 22px; }
      p.row { display: flex; justify-content: space-between; gap: 16px; margin: 4px 0; }
      label { display: block; margin-top: 12px; }
      input, button { box-sizing: border-box; width: 100%; min-height: 48px; padding: 0 12px; border-radius: 8px; font: inherit; }
      input { border: 1px solid #6E7A8C; }
      button { margin-top: 20px; border: 0; background: #0071CE; color: #fff; font-weight: bold; }
      [role=alert] { color: #b64d34; font-weight: bold; }
    </style>
  </head>
  <body><main aria-label="${title}"><h1>${title}</h1>${content}</main></body>
</html>`,
    ),
    { headers: { 'Content-Type': 'text/html; charset=utf-8' } },
  );

const form = (world: World, code: number, problem = '') => {
  const { items, total } = payableBill(world, code);
  return html`
    ${items.map((item) => html`<p class="row"><span>${item.name}</span><span>$${dueOf(item).toFixed(2)}</span></p>`)}
    <p class="row"><b>Total a pagar</b><b>$${total.toFixed(2)}</b></p>
    ${problem && html`<p role="alert">${problem}</p>`}
    <form method="post" autocomplete="off">
      <label>Número de tarjeta<input name="number" inputmode="numeric" pattern="[0-9 ]{13,19}" required /></label>
      <label>MM/AA<input name="expiry" inputmode="numeric" pattern="[01][0-9]/?[0-9]{2}" required /></label>
      <label>CVV<input name="cvv" type="password" inputmode="numeric" pattern="[0-9]{3,4}" required /></label>
      <button>Pagar</button>
    </form>`;
};

/** A gateway's own page, on which the app only looks on: it shows a bill and takes the card that pays it. */
export const paymentPage = (title: string, billOf: (world: World, name: string) => number) => {
  const handler =
    (content: (world: World, code: number, number: string) => unknown): Handler =>
    async (world, { path, body }) => {
      const number = new URLSearchParams(String(body)).get('number')?.replaceAll(' ', '') ?? '';
      const answer = await answered(() => page(title, content(world, billOf(world, path.name!), number)));
      return answer instanceof Response ? answer : page(title, html`<p role="alert">${answer.message}</p>`);
    };
  return {
    show: handler((world, code) => form(world, code)),
    pay: handler((world, code, number) => {
      if (!/^\d{13,19}$/.test(number)) return form(world, code, 'Revisa el número de tu tarjeta.');
      if (cardIs(number) === 'refused') return form(world, code, 'Tu banco rechazó la tarjeta.');
      const { total } = payBill(world, code);
      return html`<p role="status">Pago aprobado por $${total.toFixed(2)}. Ya puedes volver a Mi Halbo.</p>`;
    }),
  };
};

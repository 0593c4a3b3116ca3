import type { Endpoints } from '../server/api';
import { addNuveiCard, newToken, saveCard, vault } from '../world/cards';
import { cardIs, personOf, type World } from '../world/world';
import { file, json } from './responses';

/** What the app's page must start the library with. The virtual transaction hands it out. */
export const nuveiApplication = { applicationCode: 'HALBO-EC-CLIENT', applicationKey: 'clave-de-prueba' };

/** As much of jQuery as the gateway's widget and the app's page use. */
const selector = `
window.$ = window.jQuery = (query) => Object.assign(Object.create($.fn), { 0: document.querySelector(query) });
$.fn = {};`;

const library = (origin: string) => `
(() => {
  let application = null;
  window.Payment = {
    init(mode, applicationCode, applicationKey) {
      application = { applicationCode, applicationKey };
    },
    addCard(user, email, { card }, onSuccess, onError) {
      const body = JSON.stringify({ ...application, user, email, card });
      fetch(${JSON.stringify(`${origin}/outside/nuvei/v2/card/add`)}, { method: 'POST', body })
        .then((response) => response.json())
        .catch(() => ({ error: { type: 'No se pudo contactar con la pasarela de pago. No se realizó ningún cobro.' } }))
        .then((answer) => (answer.card ? onSuccess(answer) : onError(answer)));
    },
  };

  const digits = (text) => text.replace(/\\D/g, '');
  const fields = {
    name: { label: 'Nombre del titular', format: (text) => text, valid: /\\S/ },
    number: {
      label: 'Número de tarjeta',
      format: (text) => digits(text).slice(0, 16).replace(/(\\d{4})(?=\\d)/g, '$1 '),
      valid: /^[\\d ]{17,19}$/,
    },
    expiry: {
      label: 'MM/AA',
      format: (text) => digits(text).slice(0, 4).replace(/^(\\d\\d)(?=\\d)/, '$1/'),
      valid: /^(0[1-9]|1[0-2])\\/\\d\\d$/,
    },
    cvv: { label: 'CVV', format: (text) => digits(text).slice(0, 4), valid: /^\\d{3,4}$/ },
  };

  addEventListener('DOMContentLoaded', () => {
    for (const widget of document.querySelectorAll('.payment-form')) {
      for (const [name, { label, format }] of Object.entries(fields)) {
        const input = Object.assign(document.createElement('input'), { name, placeholder: label, autocomplete: 'off' });
        input.setAttribute('aria-label', label);
        if (name !== 'name') input.inputMode = 'numeric';
        if (name === 'cvv') input.type = 'password';
        input.oninput = () => {
          input.value = format(input.value);
          input.setCustomValidity('');
        };
        widget.append(input);
      }
    }
  });

  $.fn.PaymentForm = function () {
    const inputs = [...this[0].querySelectorAll('input')];
    const wrong = inputs.find(({ name, value }) => !fields[name].valid.test(value));
    if (wrong) {
      wrong.setCustomValidity('Revisa este dato de tu tarjeta.');
      wrong.reportValidity();
      return null;
    }
    const card = Object.fromEntries(inputs.map(({ name, value }) => [name, value]));
    return { card: { ...card, number: digits(card.number) } };
  };
})();`;

const styleSheet = `
.payment-form { display: grid; grid-template-columns: 1fr 1fr; gap: 10px; }
.payment-form input { min-width: 0; padding: 0 12px; font-size: 16px; }
.payment-form [name=name], .payment-form [name=number] { grid-column: span 2; }`;

const addCard = (world: World, user: string, number: string) => {
  const outcome = cardIs(number);
  if (outcome === 'refused') return { card: { status: 'rejected', token: newToken(), message: 'Card rejected' } };
  const card = addNuveiCard(world, user, number);
  if (outcome === 'already saved') {
    const known = vault(world).saved.find((one) => one.owner === user && one.lastDigits === card.lastDigits);
    if (!known) saveCard(world, card);
    return { error: { type: `Card already added: ${(known ?? card).token}` } };
  }
  return {
    card: {
      status: outcome === 'asks for a code' ? 'pending' : 'valid',
      token: card.token,
      bin: number.slice(0, 6),
      number: card.lastDigits,
      transaction_reference: `DF-${card.code}`,
      message: '',
    },
  };
};

export const nuvei = {
  'GET /outside/nuvei/jquery-1.11.3.min.js': () => file('text/javascript', selector),
  'GET /outside/nuvei/ccapi/sdk/payment_stable.min.js': (_, { origin }) => file('text/javascript', library(origin)),
  'GET /outside/nuvei/ccapi/sdk/payment_stable.min.css': () => file('text/css', styleSheet),
  'POST /outside/nuvei/v2/card/add': (world, { body }) =>
    json(
      body.applicationKey === nuveiApplication.applicationKey && personOf(world, body.user) && body.email
        ? addCard(world, body.user, String(body.card?.number))
        : { error: { type: 'La pasarela de pago no reconoce esta solicitud.' } },
    ),
} satisfies Endpoints;

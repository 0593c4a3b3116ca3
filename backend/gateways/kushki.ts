import type { Endpoints } from '../server/api';
import { newToken, vault } from '../world/cards';
import { cardIs } from '../world/world';
import { file, json } from './responses';

const refusal = (code: string, message: string) => json({ code, message }, 400);

const brand = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 32"><rect width="48" height="32" rx="4" fill="#00447C"/><rect y="7" width="48" height="5" fill="#66B4E9"/><rect x="6" y="21" width="16" height="3" rx="1.5" fill="#fff"/></svg>`;

const problemOf = (number: string) => {
  if (!/^\d{13,16}$/.test(number)) return refusal('K001', 'Revisa los datos de tu tarjeta.');
  return cardIs(number) === 'refused' ? refusal('K322', 'Tu banco rechazó la tarjeta.') : null;
};

export const kushki = {
  'POST /outside/kushki/card/v1/tokens': (world, { body: { card, totalAmount } }) => {
    const problem = totalAmount > 0 ? problemOf(card?.number) : refusal('K001', 'El monto no es válido.');
    if (problem) return problem;
    const token = newToken();
    vault(world).oneTime.set(token, totalAmount);
    return json({ token });
  },
  'POST /outside/kushki/subscriptions/v1/card/tokens': (_, { body: { card } }) =>
    problemOf(card?.number) ?? json({ token: newToken() }),
  'GET /outside/kushki/marca.svg': () => file('image/svg+xml', brand),
} satisfies Endpoints;

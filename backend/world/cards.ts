import { randomUUID } from 'node:crypto';
import { validateCreditCardNumber } from '@/core/checks';
import { today } from '@/core/dates';
import { seeded, type World } from './world';

// What the card gateways know. Of a card's number only the brand and the last four digits are ever kept.

export type Card = {
  code: number;
  owner: string;
  gateway: 'Nuvei' | 'Kushki';
  brand: string;
  lastDigits: string;
  token: string;
  expired?: boolean;
  /** The backend has a picture of its brand. */
  icon?: boolean;
};

export const newToken = () => randomUUID().replaceAll('-', '');

const card = (code: number, brand: string, lastDigits: string, rest: Partial<Card> = {}): Card => ({
  code,
  owner: '0900000001',
  gateway: 'Nuvei',
  brand,
  lastDigits,
  token: newToken(),
  ...rest,
});

export const vault = seeded(() => ({
  saved: [
    card(901, 'VISA', '0004'),
    card(902, 'MASTERCARD', '0003'),
    card(903, 'DINERS', '0001', { gateway: 'Kushki', icon: true }),
    card(904, 'ALIA', '0002'),
    card(905, 'AMERICAN', '0009', { expired: true }),
  ],
  /** Cards that Nuvei has taken and the backend hasn't heard of yet. */
  added: [] as Card[],
  /** Kushki's tokens: each pays one amount, once. */
  oneTime: new Map<string, number>(),
}));

const brands: Record<string, string> = { Visa: 'VISA', Mastercard: 'MASTERCARD', Amex: 'AMERICAN' };

export const addNuveiCard = (world: World, owner: string, number: string) => {
  const added = card(++world.issued, brands[validateCreditCardNumber(number)] ?? 'OTRA', number.slice(-4), { owner });
  vault(world).added.push(added);
  return added;
};

/** A card that is entered again takes the place of its older entry. */
export const saveCard = (world: World, added: Card) => {
  const cards = vault(world);
  const same = (one: Card) =>
    one.owner === added.owner && one.gateway === added.gateway && one.lastDigits === added.lastDigits;
  cards.saved = [added, ...cards.saved.filter((one) => !same(one))];
};

export const cardRecord = (one: Card) => ({
  codigoTarjetaSuscrita: one.code,
  numeroIdentificacion: one.owner,
  codigoSuscripcion: one.code,
  tipoBoton: one.gateway === 'Kushki' ? 'KUS' : 'NUV',
  marca: one.brand,
  nemonicoMarca: one.brand.slice(0, 2),
  urlIconoMarca: one.icon ? '/outside/kushki/marca.svg' : null,
  fechaExpiracion: today()
    .add(one.expired ? -1 : 3, 'year')
    .format('MM/YYYY'),
  tarjetaVencida: !!one.expired,
  cuatroUltimosDigitos: one.lastDigits,
  tokenNuvei: one.gateway === 'Nuvei' ? one.token : null,
  statusNuvei: one.gateway === 'Nuvei' ? 'valid' : null,
});

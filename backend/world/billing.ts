import { rounded } from '@/core/amounts';
import { refuse, refuseRepeat } from '../server/api';
import { seeded, type World } from './world';

// The books. A seller says what a purchase consists of; payments charges it once and notes what was paid.

export type BillItem = {
  name: string;
  /** Names the thing for `isPaid`. Without one it can be bought again and again, like a package. */
  key?: string;
  /** The list price. The patient pays it less `covered` (by his agreement) and `discount`, plus `tax`. */
  price: number;
  covered?: number;
  discount?: number;
  tax?: number;
};

export type Gateway = 'Nuvei' | 'Kushki' | 'PlaceToPay';

export type Sale = {
  /** The patient's identification number. */
  patient: string;
  items: BillItem[];
  /** The gateways that take this payment; all of them unless it says otherwise. */
  gateways?: Gateway[];
  /** Lists of the billing answer's `detalleServicio` that the items alone don't give. */
  detail?: object;
  /** Stops the purchase: the answer carries these texts and `aplicaCondicionesSeguro` in place of a code. */
  insuranceNotice?: { mensajeValidacion1: string; mensajeValidacion2?: string; numeroContactCenter?: string };
  /** Runs before every charge; `refuse` when the purchase no longer stands. */
  check?: () => void;
  /** Runs once, when the money has come. */
  onPaid?: () => void;
};

export type Bill = Sale & { code: number; total: number; paid: boolean };

/** Prices the body of a pre-transaction request. Undefined leaves it to the other sellers of that service. */
// biome-ignore lint/suspicious/noExplicitAny: the body of a request
type Seller = (world: World, body: any) => Sale | undefined;
type Service = 'CITA' | 'ORDEN' | 'DOMICILIO' | 'PAQUETE';

const sellers: { service: Service; price: Seller }[] = [];
const books = seeded(() => ({ bills: new Map<number, Bill>(), paid: new Set<string>() }));

/** Registers a seller of a `tipoServicio`. Call it once, at the top level of the seller's file. */
export const sells = (service: Service, price: Seller) => {
  sellers.push({ service, price });
};

export const saleOf = (world: World, service: string, body: object) => {
  for (const seller of sellers) {
    const sale = seller.service === service && seller.price(world, body);
    if (sale) return sale;
  }
  return refuse(404, 'No encontramos lo que quieres pagar.');
};

/** The key of an order line. It is also marked as paid when an appointment booked for the line is. */
export const lineKey = (numeroOrden: unknown, lineaDetalle: unknown) => `line ${numeroOrden}/${lineaDetalle}`;

export const isPaid = (world: World, key: string) => books(world).paid.has(key);
export const markPaid = (world: World, key: string) => {
  books(world).paid.add(key);
};

export const dueOf = ({ price, covered = 0, discount = 0, tax = 0 }: BillItem) =>
  rounded(price - covered - discount + tax);

const checkSale = (world: World, sale: Sale) => {
  sale.check?.();
  if (sale.items.some(({ key }) => key && isPaid(world, key))) refuseRepeat(world, 'Este servicio ya está pagado.');
};

/** Opens a pre-transaction and gives its code. */
export const openBill = (world: World, sale: Sale) => {
  if (!sale.items.length) refuse(400, 'No hay nada que pagar.');
  checkSale(world, sale);
  const code = ++world.issued;
  const total = rounded(sale.items.reduce((sum, item) => sum + dueOf(item), 0));
  books(world).bills.set(code, { ...sale, code, total, paid: false });
  return code;
};

/** A pre-transaction that can still be charged. */
export const payableBill = (world: World, code: unknown) => {
  const bill = books(world).bills.get(Number(code)) ?? refuse(404, 'No encontramos este pago. Empieza de nuevo.');
  if (bill.paid) refuseRepeat(world, 'Este pago ya fue registrado. No volvimos a cobrarte.');
  checkSale(world, bill);
  return bill;
};

export const payBill = (world: World, code: unknown) => {
  const bill = payableBill(world, code);
  bill.paid = true;
  for (const { key } of bill.items) if (key) markPaid(world, key);
  bill.onPaid?.();
  return bill;
};

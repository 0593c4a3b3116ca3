import { rounded } from '@/core/amounts';
import type { ServicesIncludesPurchase, ServiceValuation } from '../../data/records';

type Choice = { quantity: number; maximum: number };
/** A valuation with the quantities that it prices, by place. The servers don't say them: they answer with prices alone. */
export type Purchase = { valuation: ServiceValuation; chosen: Record<number, Choice | undefined> };
export type PurchaseRow = ReturnType<typeof rowsOf>[number];

const servicesOf = (valuation: ServiceValuation) => valuation.serviciosIncluyeCompra ?? [];

export const rowsOf = ({ valuation, chosen }: Purchase) =>
  servicesOf(valuation).map((item, place) => {
    const allowed = item.cantidadMaximaPermitida ?? 0;
    return {
      item,
      place,
      quantity: chosen[place]?.quantity ?? allowed,
      // An answer may give the lowered quantity as the maximum, which would leave no way back up.
      maximum: Math.max(allowed, chosen[place]?.maximum ?? 0),
      price: item.valorNormal ?? 0,
      amount: item.valorPromocion ?? 0,
    };
  });

export const totalsOf = (rows: PurchaseRow[]) => {
  const sum = (field: 'price' | 'amount') => Math.max(0, rounded(rows.reduce((all, row) => all + row[field], 0)));
  return { normal: sum('price'), promotion: sum('amount') };
};

const sameCodes = (one: ServicesIncludesPurchase, other: ServicesIncludesPurchase) =>
  one.lineaDetalleServicio === other.lineaDetalleServicio && one.nemonicoServicio === other.nemonicoServicio;

/** A service need have no codes, so it is known by its place. Only where the list has changed do codes and name tell. */
const placeBefore = (before: ServicesIncludesPurchase[], now: ServicesIncludesPurchase[], place: number) => {
  const item = now[place]!;
  if (before.length === now.length && sameCodes(before[place]!, item)) return place;
  const hasCodes = item.lineaDetalleServicio !== null || item.nemonicoServicio !== null;
  return before.findIndex(
    (one) => sameCodes(one, item) && (hasCodes || one.descripcionServicio === item.descripcionServicio),
  );
};

/** The purchase after the servers have accepted a new quantity for one row. */
export const withQuantity = (
  before: Purchase,
  row: PurchaseRow,
  quantity: number,
  valuation: ServiceValuation,
): Purchase => {
  const chosen: Purchase['chosen'] = { ...before.chosen, [row.place]: { quantity, maximum: row.maximum } };
  const [earlier, services] = [servicesOf(before.valuation), servicesOf(valuation)];
  const codigoPreTransaccion = valuation.codigoPreTransaccion || before.valuation.codigoPreTransaccion;
  return {
    valuation: { ...valuation, codigoPreTransaccion },
    chosen: services.map((_, place) => chosen[placeBefore(earlier, services, place)]),
  };
};

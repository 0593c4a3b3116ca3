import { rounded } from '@/core/amounts';
import type { ServicesIncludesPurchase, ServiceValuation } from '../../data/records';

/** A valuation with the quantities that it prices. The servers don't say them: they answer with the prices alone. */
export type Purchase = { valuation: ServiceValuation; chosen: Record<string, { quantity: number; maximum: number }> };
export type PurchaseRow = ReturnType<typeof rowsOf>[number];

export const rowsOf = ({ valuation, chosen }: Purchase) =>
  (valuation.serviciosIncluyeCompra ?? []).map((item: ServicesIncludesPurchase) => {
    const key = `${item.lineaDetalleServicio}-${item.nemonicoServicio}`;
    const allowed = item.cantidadMaximaPermitida ?? 0;
    return {
      item,
      key,
      quantity: chosen[key]?.quantity ?? allowed,
      // An answer may give the lowered quantity as the maximum, which would leave no way back up.
      maximum: Math.max(allowed, chosen[key]?.maximum ?? 0),
      price: item.valorNormal ?? 0,
      amount: item.valorPromocion ?? 0,
    };
  });

export const totalsOf = (rows: PurchaseRow[]) => {
  const sum = (field: 'price' | 'amount') => Math.max(0, rounded(rows.reduce((all, row) => all + row[field], 0)));
  return { normal: sum('price'), promotion: sum('amount') };
};

/** The purchase after the servers have accepted a new quantity for one row. */
export const withQuantity = (
  before: Purchase,
  row: PurchaseRow,
  quantity: number,
  valuation: ServiceValuation,
): Purchase => ({
  valuation,
  chosen: { ...before.chosen, [row.key]: { quantity, maximum: row.maximum } },
});

import { rounded } from '@/core/amounts';
import { refuse } from '../server/api';
import { type BillItem, dueOf, lineKey, openBill, sells } from '../world/billing';
import { addPricing } from '../world/pricing';
import {
  appointmentOfLine,
  isLinePaid,
  type Line,
  type LineKind,
  lineOfOrder,
  type Treatment,
  unpaidExams,
} from '../world/treatments';
import { seeded, type World } from '../world/world';
import { coveredOf } from './treatmentRecords';

const names: Record<LineKind, string> = {
  consultation: 'CONSULTAS',
  imaging: 'IMÁGENES',
  procedure: 'PROCEDIMIENTOS',
  therapy: 'TERAPIA FÍSICA',
  laboratory: 'LABORATORIO',
  prescription: 'FARMACIA',
  session: 'SESIONES DE ODONTOLOGÍA',
  dentistry: 'ODONTOLOGÍA',
};
const allKinds = Object.keys(names) as LineKind[];
const soldKinds = allKinds.slice(0, 5);

/** The quantities that a patient has chosen, by pre-transaction and service. */
const chosen = seeded(() => new Map<number, { treatment: Treatment; quantities: Record<number, number> }>());

const itemsOf = (world: World, treatment: Treatment, line: Line, promotion = 0): BillItem[] =>
  (line.exams ? unpaidExams(world, line) : [{ ...line, tax: 0 }]).map(({ name, price, lineaDetalle, tax }) => {
    const covered = coveredOf(treatment, price);
    const discount = rounded(((price - covered) * promotion) / 100);
    return { name, key: lineKey(line.numeroOrden, lineaDetalle), price, covered, discount, tax };
  });

const sum = (amounts: number[]) => rounded(amounts.reduce((all, one) => all + one, 0));

const openLines = (world: World, treatment: Treatment) => {
  const unpaid = treatment.lines.filter((line) => !isLinePaid(world, line));
  const forSale = (line: Line) =>
    soldKinds.includes(line.kind) &&
    !(line.expired || line.byPhone || line.paymentBlocked || appointmentOfLine(world, line));
  const byKind = (lines: Line[]) =>
    allKinds
      .map((kind, index) => ({ kind, number: index + 1, lines: lines.filter((line) => line.kind === kind) }))
      .filter((service) => service.lines.length);
  return { included: byKind(unpaid.filter(forSale)), excluded: byKind(unpaid.filter((line) => !forSale(line))) };
};

export const promotionRecord = (world: World, treatment: Treatment) =>
  treatment.promotion && openLines(world, treatment).included.length
    ? { aplicaPromocion: 'S', mensajeAplicaPromocion: `${treatment.promotion}% de descuento por pagar en la app.` }
    : { aplicaPromocion: 'N', mensajeAplicaPromocion: 'Este tratamiento no tiene una promoción vigente.' };

const serviceRecord = (
  { kind, number, lines }: { kind: LineKind; number: number; lines: Line[] },
  descripcionGrupoDetalle: string,
  colour: string,
) => ({
  nemonicoServicio: kind.toUpperCase(),
  descripcionServicio: names[kind],
  lineaDetalleServicio: number,
  colorInformacion: colour,
  detallePrestaciones: [
    {
      nemonicoGrupoDetalle: 'DETALLE',
      descripcionGrupoDetalle,
      colorDesripcion: colour,
      grupoDetalles: lines.map((line) => ({
        codigoEmpresaOrden: 1,
        numeroOrden: line.numeroOrden,
        lineaDetalleOrden: line.lineaDetalle,
        nombrePrestacion: line.name,
        cantidad: 1,
      })),
    },
  ],
});

/** Prices a treatment, all of it unless fewer of some service are wanted, and opens the pre-transaction for that. */
export const valuation = (world: World, treatment: Treatment, quantities: Record<number, number> = {}) => {
  const promotion = promotionRecord(world, treatment);
  if (promotion.aplicaPromocion === 'N') return { ...promotion, codigoPreTransaccion: null };

  const { included, excluded } = openLines(world, treatment);
  const priced = included.map((service) => ({
    service,
    items: service.lines
      .slice(0, quantities[service.number])
      .flatMap((line) => itemsOf(world, treatment, line, treatment.promotion)),
  }));
  const items = priced.flatMap((one) => one.items);
  const prices = (some: BillItem[]) => ({
    valorNormal: sum(some.map((item) => item.price)),
    valorPromocion: sum(some.map(dueOf)),
  });
  const codigoPreTransaccion = items.length ? openBill(world, { patient: treatment.patient, items }) : ++world.issued;
  chosen(world).set(codigoPreTransaccion, { treatment, quantities });
  return {
    ...promotion,
    ...prices(items),
    codigoPreTransaccion,
    porcentajeDescuentoPromocion: treatment.promotion,
    totalItemsPagar: items.length,
    totalServiciosIncluyeCompra: included.length,
    totalServiciosNoIncluyeCompra: excluded.length,
    serviciosIncluyeCompra: priced.map(({ service, items }) => ({
      ...serviceRecord(service, 'Incluye', '#0071CE'),
      ...prices(items),
      cantidadMaximaPermitida: service.lines.length,
      listaCantidadesPermitidas: service.lines.length,
      esEditable: true,
      aplicaControlCantidad: true,
      detalleAgrupacionPreTran: [{ codigoAgrupacion: service.number, codigoDetalle: 1, esActivo: 'S' }],
    })),
    serviciosNoIncluyeCompra: excluded.map((service) => serviceRecord(service, 'Se paga por separado', '#B5562B')),
  };
};

type Change = {
  codigoPreTransaccion?: unknown;
  cantidadModificada?: unknown;
  detalleAgrupacionPreTran?: { codigoAgrupacion: number }[];
};

export const changeQuantity = (world: World, treatment: Treatment, change: Change) => {
  const before = chosen(world).get(Number(change.codigoPreTransaccion));
  if (before?.treatment !== treatment) return refuse(400, 'Esta compra ya no está vigente. Empieza de nuevo.');
  const number = change.detalleAgrupacionPreTran?.[0]?.codigoAgrupacion;
  const service = openLines(world, treatment).included.find((one) => one.number === number);
  const quantity = Number(change.cantidadModificada);
  if (!service || !(quantity >= 0 && quantity <= service.lines.length))
    return refuse(400, 'Esta cantidad no está disponible.');
  return valuation(world, treatment, { ...before.quantities, [service.number]: quantity });
};

addPricing((world, { numeroOrden, lineaDetalle }) => {
  const line = lineOfOrder(world, numeroOrden, lineaDetalle)?.line;
  return line && { price: line.price, paid: isLinePaid(world, line), uncovered: line.expired };
});

// The exams that a patient has ticked in a laboratory order.
sells('ORDEN', (world, { listaOrdenes = [] }: { listaOrdenes?: { numeroOrden: unknown; lineaDetalle: unknown }[] }) => {
  const found = lineOfOrder(world, listaOrdenes[0]?.numeroOrden, listaOrdenes[0]?.lineaDetalle);
  if (!found) return undefined;
  const { treatment, line } = found;
  if (line.paymentBlocked) refuse(400, line.paymentBlocked);
  const payable = isLinePaid(world, line) ? [] : itemsOf(world, treatment, line);
  const items = listaOrdenes.map(
    ({ numeroOrden, lineaDetalle }) =>
      payable.find((item) => item.key === lineKey(numeroOrden, lineaDetalle)) ??
      refuse(400, 'Uno de los exámenes no se puede pagar en la app.'),
  );
  // The invoice of a single exam names no lines, and the app lists the order's own.
  return { patient: treatment.patient, items, detail: items.length === 1 ? { detalleOrdenes: [] } : {} };
});

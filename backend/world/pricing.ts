import type { World } from './world';

/** What is booked, as far as a price or a reservation names it. */
export type Booked = { numeroOrden: number | null; lineaDetalle: number | null; codigoPrestacion: number | null };
/** The full price before the insurer's share, whether the patient has paid it already, and whether no insurer shares. */
export type Pricing = (
  world: World,
  booked: Booked,
) => { price?: number; paid?: boolean; uncovered?: boolean } | undefined;

const pricings: Pricing[] = [];

/** Lets a feature price the services that it sells. Anything else costs what a consultation does. */
export const addPricing = (pricing: Pricing) => void pricings.push(pricing);

export const pricingOf: Pricing = (world, booked) => pricings.map((one) => one(world, booked)).find(Boolean);

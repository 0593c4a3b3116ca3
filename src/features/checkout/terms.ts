import type { Code, Convention } from '@/features/booking/data/records';

/** A code as a number; null when it isn't set. */
export const codeOf = (code: Code | undefined) => Number(code) || null;

/** What an agreement means for a price or a reservation. A private patient may pay, and does so at once. */
export const termsOf = (convention: Convention | null) => {
  const codigoConvenio = codeOf(convention?.codigoConvenio);
  return {
    codigoConvenio,
    secuenciaAfiliado: convention?.secuenciaAfiliado ?? null,
    idCliente: convention?.idCliente ?? null,
    esParticular: codigoConvenio ? 'N' : 'S',
    aplicaCredito: convention?.aplicaCobertura || null,
    aplicaProntoPago: convention?.aplicaPagoDigitalObligatorio ?? 'S',
    permitePago: convention?.permitePago ?? 'S',
  };
};

/** The label of the main button once the price is known. `optional` is that of an agreement that lets one pay later. */
export const buttonTextOf = (convention: Convention | null, amount: number | null, optional: string) => {
  if (!convention || termsOf(convention).aplicaProntoPago !== 'S') return optional;
  return (amount ?? 0) > 0 ? 'Pagar' : 'Agendar';
};

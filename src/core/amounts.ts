type Amount = string | number | null | undefined;

/**
 * An amount with two decimals. What lies beyond `decimals` is cut off, never rounded, so a sum goes through `rounded`
 * first: 1.15 + 2.3 is a little less than 3.45 to a computer. No amount reads "0,00", zero reads "0.00".
 */
export const formatNumber = (value: Amount, decimals = 2) => {
  if (value === null || value === undefined) return '0,00';
  if (value === '.') return '0.'; // somebody has begun to type
  // A number too small to count is written "5.5e-17".
  const [truncated = '0'] = new RegExp(`^(?!.*e-)-?\\d+(\\.\\d{0,${decimals}})?`).exec(String(value)) ?? [];
  return Number(truncated).toFixed(2);
};

/** As `formatNumber`, but zero counts as no amount. */
export const normaliseValue = (value: Amount, decimals = 2) => formatNumber(value || null, decimals);

export const rounded = (amount: number) => Math.round(amount * 100) / 100;

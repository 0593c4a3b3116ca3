type Amount = string | number | null | undefined;

/** What a computer has added up may lie just off its cents: 1.15 + 2.3 gives 3.4499999999999997. */
export const withoutRemainder = (amount: string | number) => Number(Number.parseFloat(String(amount)).toFixed(6));

/**
 * An amount with two decimals. What lies beyond `decimals` is cut off, never rounded. No amount reads "0,00", zero reads
 * "0.00".
 */
export const formatNumber = (value: Amount, decimals = 2) => {
  if (value === null || value === undefined) return '0,00';
  if (value === '.') return '0.'; // somebody has begun to type
  const [truncated = '0'] = new RegExp(`^-?\\d+(\\.\\d{0,${decimals}})?`).exec(String(withoutRemainder(value))) ?? [];
  return Number(truncated).toFixed(2);
};

/** As `formatNumber`, but zero counts as no amount. */
export const normaliseValue = (value: Amount, decimals = 2) => formatNumber(value || null, decimals);

export const rounded = (amount: number) => Math.round(amount * 100) / 100;

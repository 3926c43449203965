/** Rounds an amount in dollars to whole cents. */
export const dollars = (amount: number): number => Math.round(amount * 100 + 1e-6) / 100;

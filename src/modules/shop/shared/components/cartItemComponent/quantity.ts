/**
 * Returns the quantity that a customer has typed, without decimals and at least 1. Returns undefined if there is
 * nothing before the decimal point.
 */
export function quantityIn(text: string): number | undefined {
  const whole = text.split('.')[0]!;
  if (!whole) return undefined;
  return Number(whole) > 0 ? Number(whole.replace(/\D/g, '')) : 1;
}

/** The quantity that people typed, at least 1; nothing for an empty text. What follows a point doesn't count. */
export function quantityIn(text: string): number | undefined {
  const whole = text.split('.')[0]!;
  if (!whole) return undefined;
  return Number(whole) > 0 ? Number(whole.replace(/\D/g, '')) : 1;
}

import { type Benefit, countPrefix } from '../shared/WellnessPetModel';

/** What a benefit still pays: `count` is a prefix such as "2x ", and `amount` the dollars after the "$". */
export interface Remaining {
  count: string;
  amount: string;
}

export const remainingNow = ({ remaining_quantity, reimbursement_available }: Benefit): Remaining => ({
  count: countPrefix(remaining_quantity),
  amount: reimbursement_available,
});

/** Returns what the benefit still pays after this claim: one use less or, if uses aren't limited, the amount less. */
export function remainingAfter(
  { remaining_quantity: quantity, reimbursement_available: available }: Benefit,
  typed: string,
): Remaining {
  const cost = Number(typed);
  if (!(cost > 0) || quantity === 0) return { count: '', amount: available };
  if (quantity === 1) return { count: '', amount: '0.00' };
  if (quantity !== null) return { count: countPrefix(quantity - 1), amount: available };
  const rest = Number(available.replaceAll(',', '')) - cost;
  return { count: '', amount: rest < 0 ? '0' : dollars.format(rest) };
}

const dollars = new Intl.NumberFormat('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

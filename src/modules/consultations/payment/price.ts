import { config } from '@/config';
import { readPendingQuestion } from '@/shared/utils/pendingQuestion';
import type { Coupon } from '@/util/PaymentManager';
import { UserManager } from '@/util/UserManager';

const { WELLNESS_CONSULTATION_PRICE, HOLLENBY_INSURANCE_CONSULTATION_PRICE, MEMBERSHIP_CONSULTATION_PRICE } =
  config.constants;

/** The price that the payment page shows, in dollars. Brindlo's own API charges by the same rules. */
export interface Price {
  initial: number;
  final: number;
  /** The plan or the promo code that lowers the price. */
  reduction?: Coupon;
  isPaymentNeeded: boolean;
}

const hasRemainingValue = (): boolean => Boolean(Number(readPendingQuestion().remainingValue));

/** The plans that lower a price. When an owner has several, the first one in this list counts. */
const plans = [
  {
    id: 'WELLNESS',
    price: WELLNESS_CONSULTATION_PRICE,
    isHeld: () => hasRemainingValue() || UserManager.hasWellnessPlan(),
  },
  {
    id: 'Hollenby Insurance Benefit',
    price: HOLLENBY_INSURANCE_CONSULTATION_PRICE,
    isHeld: UserManager.hasHollenbyInsurance,
  },
  { id: 'MEMBERSHIP', price: MEMBERSHIP_CONSULTATION_PRICE, isHeld: UserManager.hasMembership },
];

export function priceOf(initial: number, coupon?: Coupon): Price {
  const plan = plans.find(({ price, isHeld }) => initial > Number(price) && isHeld());
  const reduction = plan ? { id: plan.id, difference_to_pay: Math.round(Number(plan.price) * 100) } : coupon;
  const final = reduction ? Number(reduction.difference_to_pay) / 100 : initial;
  const isPaidByCoupon = coupon !== undefined && Number(coupon.difference_to_pay) === 0;
  return { initial, final, reduction, isPaymentNeeded: final > 0 && !isPaidByCoupon };
}

export const dollars = (amount: number): string => `$${amount.toFixed(2)}`;

import { config } from '@/config';
import { t } from '@/lib/phrases';
import { priceOf } from '@/modules/consultations/payment/price';
import { UserManager } from '@/util/UserManager';

/** Returns a price as text, such as "$25" or "$4.99". */
const inDollars = (price: number): string => `$${price.toFixed(2).replace('.00', '')}`;

/**
 * Returns the prices that an expert's profile shows for a consultation. The argument is the expert's normal price. The
 * returned `price` is what the current user pays. A membership or a plan can lower it.
 */
export function consultationOffer(price: number) {
  const isLowered = price > Number(config.constants.HOLLENBY_INSURANCE_CONSULTATION_PRICE);
  return {
    price: price ? inDollars(priceOf(price).final) : t('global.free'),
    /** The price without insurance. Only set if the owner's insurance lowers it. */
    regularPrice: isLowered && UserManager.hasHollenbyInsurance() ? inDollars(price) : undefined,
  };
}

import { config } from '@/config';
import { t } from '@/lib/phrases';
import { priceOf } from '@/modules/consultations/payment/price';
import { UserManager } from '@/util/UserManager';

/** "$25", "$4.99" */
const inDollars = (price: number): string => `$${price.toFixed(2).replace('.00', '')}`;

/** What a consultation with an expert costs the person who looks at the profile: the price that is charged later. */
export function consultationOffer(price: number) {
  const isLowered = price > Number(config.constants.HOLLENBY_INSURANCE_CONSULTATION_PRICE);
  return {
    price: price ? inDollars(priceOf(price).final) : t('global.free'),
    /** Told to those whom the insurance gives a better one. */
    regularPrice: isLowered && UserManager.hasHollenbyInsurance() ? inDollars(price) : undefined,
  };
}

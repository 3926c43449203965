import { t } from '@/lib/phrases';
import { hasPrescriptionStep } from '@/modules/shop/shared/prescriptionStep';
import { ErrorManager, metaOf } from '@/util/ErrorManager';

/** The order has its card. Someone who came from the review is back there. */
export function leavePayment(isFromReview = false): void {
  app.navigate(hasPrescriptionStep() && !isFromReview ? '/shop/prescription/' : '/shop/review/');
}

/** Says why the order didn't get its card, in the shop's words if it gave any. */
export function explainRefusal(failure: unknown): void {
  const { status, responseJSON } = failure as JQueryXHR;
  // The cart is gone: its own page says so.
  if (status === 404) app.navigate('/shop/cart/', { replace: true });
  else if (status === 400) ErrorManager.renderModalError(responseJSON?.detail ?? t('shop.payment.notSaved'));
  else ErrorManager.renderErrors(metaOf(failure));
}

import { t } from '@/lib/phrases';
import { leftCart } from '@/modules/shop/shared/hasCart';
import { hasPrescriptionStep } from '@/modules/shop/shared/prescriptionStep';
import { ErrorManager, metaOf } from '@/util/ErrorManager';

/** The order has its card. Someone who came from the review is back there. */
export function leavePayment(isFromReview = false): void {
  app.navigate(hasPrescriptionStep() && !isFromReview ? '/shop/prescription/' : '/shop/review/');
}

/** Says why the order didn't get its card, in the shop's words if it gave any. */
export function explainRefusal(failure: unknown): void {
  if (leftCart(failure)) return;
  const { status, responseJSON } = failure as JQueryXHR;
  if (status === 400) ErrorManager.renderModalError(responseJSON?.detail ?? t('shop.payment.notSaved'));
  else ErrorManager.renderErrors(metaOf(failure));
}

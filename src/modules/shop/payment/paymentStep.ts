import { t } from '@/lib/phrases';
import { openCartIfMissing } from '@/modules/shop/shared/hasCart';
import { hasPrescriptionStep } from '@/modules/shop/shared/prescriptionStep';
import { ErrorManager, metaOf } from '@/util/ErrorManager';

/**
 * Opens the next page of the checkout after the payment step. Customers who came from the order review return to it.
 */
export function leavePayment(isFromReview = false): void {
  app.navigate(hasPrescriptionStep() && !isFromReview ? '/shop/prescription/' : '/shop/review/');
}

/**
 * Shows why the payment method couldn't be saved. If the reason is that the shop no longer has the cart, opens the cart
 * page.
 */
export function explainRefusal(failure: unknown): void {
  if (openCartIfMissing(failure)) return;
  const { status, responseJSON } = failure as JQueryXHR;
  if (status === 400) ErrorManager.renderModalError(responseJSON?.detail ?? t('shop.payment.notSaved'));
  else ErrorManager.renderErrors(metaOf(failure));
}

import { View } from '@/lib/framework';
import { hasPrescriptionStep } from '@/modules/shop/shared/prescriptionStep';
import steps from './checkoutSteps.html?template';
import './checkoutSteps.scss';

/**
 * The steps of the checkout, with the current one marked:
 *
 *     this.own(new CheckoutBreadcrumbView()).render({ step: 2, container: this.$content });
 */
export class CheckoutBreadcrumbView extends View {
  override preinitialize(): void {
    this.className = 'checkoutSteps';
  }

  /** Adds the steps at the top of the container. `step` starts at 1. */
  override render({ step, container }: { step: number | string; container: JQuery }): this {
    const titles = ['Shipping address', 'Payment method', 'Prescription Information', 'Review order'];
    if (!hasPrescriptionStep()) titles.splice(2, 1);
    this.$el.html(steps({ titles, step: Number(step) })).prependTo(container);
    return this;
  }
}

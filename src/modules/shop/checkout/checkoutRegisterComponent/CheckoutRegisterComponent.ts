import $ from 'jquery';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import { keep } from '@/lib/storage';
import { CartModel } from '@/shared/models/CartModel';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { RegistrationFormView } from '@/views/user/RegistrationFormView';
import guestForm from './guest.html?template';
import registrationForm from './registration.html?template';

const nextPage = '/shop/shipping-address/';

const emailAddress = /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d-]+(\.[a-z\d-]+)*$/i;

/** The way into the checkout without an account: as a guest, or by making one when something in the cart needs it. */
export class CheckoutRegisterComponent extends RegistrationFormView {
  /** Whether the cart asks for an account, as it was when the form was drawn. */
  forceLogin!: boolean;

  /** This is a part of its page. */
  override get isCurrent(): boolean {
    return !!globalThis.activePage?.[0]?.contains(this.el);
  }

  override render(): this {
    this.forceLogin = CartModel.hasRXItems() > 0 || CartModel.hasAutoDeliveryItems() > 0;
    this.$el.html(this.forceLogin ? registrationForm() : guestForm());
    // At the form itself: whatever draws the next one here answers that one alone.
    this.$('form').on('submit', (event) =>
      this.forceLogin ? this.registerGuestUser(event) : this.saveGuestUserEmail(event),
    );
    return this;
  }

  private saveGuestUserEmail(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const email = this.value('guest_email');
    if (!emailAddress.test(email)) {
      const field = this.$('#guest_email').trigger('focus');
      ErrorManager.renderTooltipError(field, { title: t('login.error.invalid-email') });
      return;
    }
    keep('guestUserEmail', email);
    const source = `guest-shop-cart-${CartModel.getSingleton().id ?? ''}`;
    // Not `global`: the shopper goes on, and needs no message about a newsletter that failed.
    $.post({ url: api`/api/subscribe.json`, data: { email, source }, global: false });
    app.navigate(nextPage);
  }

  private registerGuestUser(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, async () => {
      const data = this.registration();
      if (!(await this.createAccount(data))) return;
      AnalyticsManager.event('user', 'created', 'form');
      const refusal = t('login.error.refused');
      await this.signIn(data.email, data['plainPassword[first]'], refusal, { status: 'register' }, nextPage);
    });
  }
}

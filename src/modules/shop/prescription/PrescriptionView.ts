import _ from 'underscore';
import { config } from '@/config';
import { commerce, send } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { CheckoutBreadcrumbView } from '@/modules/shop/shared/components/checkoutBreadcrumbComponent/CheckoutBreadcrumbComponent';
import { openCart, openCartIfMissing } from '@/modules/shop/shared/hasCart';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { type CartLine, CartModel } from '@/shared/models/CartModel';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import { RelatedVetsCollection } from './collections/RelatedVetsCollection';
import { PrescriptionProductItemComponent } from './components/prescriptionProductItemComponent/PrescriptionProductItemComponent';
import type { Choices } from './components/selectorsItemComponent/SelectorsItemComponent';
import page from './prescription.html?template';
import './prescription.scss';

/** The step of the checkout that asks for the pet and the vet of each prescription product. */
export class PrescriptionView extends PageView {
  private cart!: CartModel;
  private readonly pets = new PetsCollection();
  private readonly vets = new RelatedVetsCollection();
  private readonly unread = new Set([this.pets, this.vets]);
  /** The selected pet and vet of each cart line, by the id of the line. Drawing the page again doesn't clear them. */
  private readonly selectorsState = new Map<CartLine['id'], Choices>();
  private products: PrescriptionProductItemComponent[] = [];

  override preinitialize(): void {
    this.className = 'prescriptionStep';
    this.events = { 'submit .prescriptionStep__form': this.placeOrder };
  }

  override async load(): Promise<void> {
    this.cart = CartModel.getSingleton();
    if (!this.cart.exist()) return this.draw();
    const request = this.cart.getFormInfo();
    if (!(await this.hasLoaded(request))) return;
    const [, checkout] = await request;
    if (!config.toggleConfig.RX || _.isEmpty(checkout.form)) {
      app.navigate('/shop/review', { replace: true });
      return;
    }
    CheckoutModel.getSingleton().refresh(checkout);
    this.draw();
    this.listenTo(this.cart, 'change', this.update);
  }

  /** Opens the cart page when the shop no longer has the cart. */
  protected override showMissing(): void {
    openCart();
  }

  /** Loads the page again when customers come back after an order, because the app has a new cart then. */
  override onEnter(): void {
    if (this.cart === CartModel.getSingleton()) return;
    this.stopListening(this.cart);
    this.loadAll();
  }

  private update(): void {
    if (!this.cart.hasChanged('line_items')) return;
    if (this.cart.isEmpty() && this.isCurrent) app.navigate('/shop/cart/');
    else this.draw();
  }

  private draw(): void {
    const { cart, pets, vets } = this;
    const lines = cart.get('line_items')!;
    const prescribed = lines.filter((line) => line.is_rx);
    for (const product of this.products) product.remove();
    this.fill(page({ hasLines: lines.length > 0, hasPrescriptions: prescribed.length > 0 }));
    this.products = prescribed.map((line) => {
      const choices = this.selectorsState.get(line.id) ?? {};
      this.selectorsState.set(line.id, choices);
      return this.own(new PrescriptionProductItemComponent({ line, cart, pets, vets, choices })).render();
    });
    this.$('.prescriptionStep__lines').append(this.products.map(({ el }) => el));
    if (!prescribed.length) return;
    this.own(new CheckoutBreadcrumbView()).render({ step: 3, container: this.$content });
    // Loads the pets and vets that aren't loaded yet. If this fails, the select boxes show an error. Each drawing
    // creates new select boxes, and tries again.
    for (const list of this.unread) list.fetch().then(() => this.unread.delete(list));
  }

  /**
   * Sends the selected pets and vets to the shop. If a selection is missing, shows the errors of the first incomplete
   * product instead.
   */
  private placeOrder(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: () =>
        this.products.map((product) => product.validate()).find((errors) => !_.isEmpty(errors)) ?? {},
      send: () => {
        const form = Object.assign({}, ...this.products.map((product) => product.getProductForms()));
        return send(commerce`/checkout/${this.cart.id}/form/`, form, { method: 'PUT' });
      },
      done: () => app.navigate('/shop/review/'),
      refused: (_meta, failure) =>
        openCartIfMissing(failure) || ErrorManager.renderModalError(reasonOf(failure.responseJSON)),
    });
  }
}

/** Returns the message for the first field that the shop has refused. */
function reasonOf(answer?: Attributes): string {
  const [field, messages] = Object.entries(answer ?? {})[0] ?? ['', ''];
  if (field.includes('vet')) return t('shop.checkout.prescription.error.vet-form-error');
  if (field.includes('pet')) return t('shop.checkout.prescription.error.pet-form-error');
  const [message] = [messages].flat();
  return typeof message === 'string' && message ? message : t('http.error');
}

import { onAccountChange } from '@/lib/account';
import { commerce, send } from '@/lib/api';
import { type Attributes, Model } from '@/lib/framework';
import { turns } from '@/lib/inTurn';
import { isRefused } from '@/lib/requests';

/** One line of the cart. The shop's API returns more fields than this type names. */
export interface CartLine extends Attributes {
  id: number | string;
  product_id: number | string;
  quantity: number;
  is_rx?: boolean;
  variants?: { label: string; value: string }[];
  repeat_delivery_eligible_ind?: boolean;
  /** The number of `auto_delivery_unit`s between two deliveries. Missing or 0 if the product is delivered only once. */
  auto_delivery_value?: number | string;
  auto_delivery_unit?: 'D' | 'W' | 'M';
}

export interface Cart extends Attributes {
  id?: number | string;
  line_items: CartLine[];
}

const stored = (): Partial<Cart> => JSON.parse(localStorage.getItem('cart') ?? '{}');

/** The customer's cart. Local storage contains a copy of it under "cart", which other modules read and remove. */
export class CartModel extends Model<Cart> {
  private static shared?: CartModel;

  /**
   * Runs the requests for the cart and its checkout one after another. So the customer's last change also reaches the
   * shop last, and the sums on screen always include it.
   */
  static readonly inTurn = turns();

  override url = (): string => commerce`/cart/${this.id}`;

  /** Returns the app's only cart, updated from local storage. */
  static getSingleton(): CartModel {
    CartModel.shared ??= new CartModel();
    CartModel.shared.set(stored());
    return CartModel.shared;
  }

  static hasRXItems(): number {
    return CartModel.getSingleton().hasRXItems();
  }

  static hasAutoDeliveryItems(): number {
    return CartModel.getSingleton().hasAutoDeliveryItems();
  }

  /** Removes the app's only cart, after an order and after a sign-in or sign-out. */
  static empty(): void {
    CartModel.shared = undefined;
  }

  /** Removes the cart of an account. A response that is still to come doesn't store it again for the next person. */
  static leaveAccount(): void {
    CartModel.shared?.off();
    CartModel.empty();
  }

  override defaults(): Partial<Cart> {
    return { line_items: [], ...stored() };
  }

  override initialize(): void {
    this.on('change sync', () => localStorage.setItem('cart', JSON.stringify(this)));
  }

  override parse(answer: Attributes): Attributes {
    return answer.line_items ? { ...answer, line_items: answer.line_items.map(withVariantPairs) } : answer;
  }

  /**
   * Sends a request of the cart. If the shop no longer has the cart, this model is emptied, so that the next product
   * that customers add starts a new cart. Otherwise all further requests would fail.
   */
  override sync(method: string, model: this, options?: Attributes): JQueryXHR {
    const request = super.sync(method, model, options);
    // For other requests, the status 404 can also mean that only one line of the cart is missing.
    if (method === 'read' || method === 'create')
      request.fail(({ status }: JQueryXHR) => status === 404 && this.forget());
    return request;
  }

  /** Adds a product to the cart. If there is no cart, or the shop no longer has it, creates a new one. */
  async add(item: Attributes): Promise<void> {
    const line_items = [item];
    if (this.exist()) {
      const before = this.quantityOf(item['product_id']);
      try {
        await this.addItem({ line_items });
        return;
      } catch (failure) {
        // If only the response got lost, `change` has loaded the cart again, and the product is in it.
        if (this.quantityOf(item['product_id']) > before) return;
        if ((failure as JQueryXHR).status !== 404) throw failure;
      }
    }
    await this.create({ line_items });
  }

  /** Creates the cart in the shop, with its first lines. */
  create(fields: Attributes): Promise<Attributes> {
    return this.send('create', commerce`/cart/`, fields);
  }

  /** Adds lines to the cart. The caller has to show the error if this fails. */
  addItem(fields: Attributes): Promise<Attributes> {
    return this.send('create', commerce`/cart/${this.id}/item/`, fields, { quiet: true });
  }

  editItem(fields: Attributes, lineId: CartLine['id']): Promise<Attributes> {
    return this.send('update', commerce`/cart/${this.id}/item/${lineId}`, fields);
  }

  /** Removes a line, and also the fields from `getFormInfo`, because they describe the cart with this line. */
  deleteItem(lineId: CartLine['id']): Promise<Attributes> {
    const url = commerce`/cart/${this.id}/item/${lineId}`;
    return this.change(async () => {
      const answer = await this.sync('delete', this, { url });
      this.clear({ silent: true });
      return answer;
    });
  }

  redeemPromoCode(
    code: string,
    { success, error }: { success: (answer: Attributes) => void; error: (failure: JQueryXHR) => void },
  ): void {
    const address = commerce`/cart/${this.id}/promo/${code}`;
    this.change(() => send(address, {}, { repeatable: true })).then(success, error);
  }

  /** Loads the checkout of the cart, and adds its fields to the cart. */
  async getFormInfo(): Promise<[cart: this, checkout: Attributes]> {
    const checkout = await CartModel.inTurn(() => this.fetch({ url: commerce`/checkout/${this.id}/` }));
    return [this, checkout];
  }

  exist(): boolean {
    return this.id != null;
  }

  override isEmpty(): boolean {
    return !this.get('line_items')?.length;
  }

  hasRXItems(): number {
    return this.count((line) => line.is_rx);
  }

  hasAutoDeliveryItems(): number {
    return this.count((line) => line.repeat_delivery_eligible_ind && Number(line.auto_delivery_value));
  }

  /** Removes all data from the cart, including its id. Needed when the shop no longer has the cart. */
  forget(): void {
    this.clear({ silent: true });
    this.set({ line_items: [] });
  }

  private count(test: (line: CartLine) => unknown): number {
    return (this.get('line_items') ?? []).filter(test).length;
  }

  private quantityOf(product: unknown): number {
    const lines = (this.get('line_items') ?? []).filter(
      ({ product_id }) => String(product_id) === String(product),
    );
    return lines.reduce((sum, { quantity }) => sum + Number(quantity), 0);
  }

  /** Sends the data of the cart together with `fields`. The cart itself changes only when the response arrives. */
  private send(
    method: 'create' | 'update',
    url: string,
    fields: Attributes,
    options: Attributes = {},
  ): Promise<Attributes> {
    return this.change(() =>
      this.sync(method, this, { ...options, url, attrs: { ...this.attributes, ...fields } }),
    );
  }

  /**
   * Runs a request that changes the cart. If it fails without a clear answer from the shop, the change may have been
   * made, so the cart is loaded again.
   */
  private change(request: () => PromiseLike<Attributes>): Promise<Attributes> {
    return CartModel.inTurn(async () => {
      try {
        const answer = await request();
        this.take(answer);
        return answer;
      } catch (failure) {
        const { status } = failure as JQueryXHR;
        if (this.exist() && !isRefused(status)) await this.fetch().catch(() => {});
        throw failure;
      }
    });
  }

  /** Updates the cart with a response of the shop. */
  take(answer: Attributes): void {
    this.set(this.parse(answer));
    this.trigger('sync', this, answer);
  }
}

onAccountChange(CartModel.leaveAccount);

/**
 * Some lines contain a table with all variants of the product. Replaces the table with the label and value of the
 * line's own variant.
 */
function withVariantPairs(line: Attributes): Attributes {
  const table = line.variants?.values;
  if (!Array.isArray(table)) return line; // `values` is a method if `variants` is an array.
  const variants = table
    .filter(({ variant_id }) => variant_id === line.product_id)
    .flatMap(({ values }) => Object.entries(values).slice(0, 1))
    .map(([label, value]) => ({ label, value }));
  return { ...line, variants };
}

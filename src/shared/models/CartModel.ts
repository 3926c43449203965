import { onAccountChange } from '@/lib/account';
import { commerce, send } from '@/lib/api';
import { type Attributes, Model } from '@/lib/framework';
import { turns } from '@/lib/inTurn';

/** One line of the cart; the e-commerce API says more about it than is named here. */
export interface CartLine extends Attributes {
  id: number | string;
  product_id: number | string;
  quantity: number;
  is_rx?: boolean;
  variants?: { label: string; value: string }[];
  repeat_delivery_eligible_ind?: boolean;
  /** How many `auto_delivery_unit`s lie between two deliveries; nothing or 0 when it comes once. */
  auto_delivery_value?: number | string;
  auto_delivery_unit?: 'D' | 'W' | 'M';
}

export interface Cart extends Attributes {
  id?: number | string;
  line_items: CartLine[];
}

const stored = (): Partial<Cart> => JSON.parse(localStorage.getItem('cart') ?? '{}');

/** The shopper's cart. Local storage keeps a copy of it under "cart", which other modules read and remove. */
export class CartModel extends Model<Cart> {
  private static shared?: CartModel;

  /**
   * Whatever changes the cart or its checkout, or reads them for people to see, goes one after another: the shop ends with
   * what they chose last, and no sum that they see is older than their last change.
   */
  static readonly inTurn = turns();

  override url = (): string => commerce`/cart/${this.id}`;

  /** The one cart of the running app, with what was stored since. */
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

  /** Forgets the cart once it is ordered. */
  static empty(): void {
    CartModel.shared = undefined;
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

  /** A cart that the shop no longer knows would refuse everything from then on: the next thing starts a new one. */
  override sync(method: string, model: this, options?: Attributes): JQueryXHR {
    const request = super.sync(method, model, options);
    // A change names a line, too, which may be gone alone.
    if (method === 'read' || method === 'create')
      request.fail(({ status }: JQueryXHR) => status === 404 && this.forget());
    return request;
  }

  /** Puts something into the cart, or into a new one when the shop has forgotten it. */
  async add(item: Attributes): Promise<void> {
    const line_items = [item];
    if (this.exist()) {
      const before = this.quantityOf(item['product_id']);
      try {
        await this.addItem({ line_items });
        return;
      } catch (failure) {
        // It's in the cart, though the answer got lost: nobody has to add it twice.
        if (this.quantityOf(item['product_id']) > before) return;
        if ((failure as JQueryXHR).status !== 404) throw failure;
      }
    }
    await this.create({ line_items });
  }

  /** Makes the cart on the server, with its first lines. */
  create(fields: Attributes): Promise<Attributes> {
    return this.send('create', commerce`/cart/`, fields);
  }

  /** Whoever adds something tells people themselves when that fails. */
  addItem(fields: Attributes): Promise<Attributes> {
    return this.send('create', commerce`/cart/${this.id}/item/`, fields, { quiet: true });
  }

  editItem(fields: Attributes, lineId: CartLine['id']): Promise<Attributes> {
    return this.send('update', commerce`/cart/${this.id}/item/${lineId}`, fields);
  }

  /** Here the answer is all that remains: what only this device had added goes too. */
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

  /** Reads the cart's checkout, whose fields join the cart's. */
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

  /** There is nothing in it any more, and the shop doesn’t know it. */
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

  /** The fields go with the record, but only the answer changes it. */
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

  /** Unless the shop refuses, a change that fails may have been made: then the cart is read anew. */
  private change(request: () => PromiseLike<Attributes>): Promise<Attributes> {
    return CartModel.inTurn(async () => {
      try {
        const answer = await request();
        this.take(answer);
        return answer;
      } catch (failure) {
        const { status } = failure as JQueryXHR;
        if (this.exist() && !(status >= 400 && status < 500)) await this.fetch().catch(() => {});
        throw failure;
      }
    });
  }

  /** The cart as the shop has it now. */
  take(answer: Attributes): void {
    this.set(this.parse(answer));
    this.trigger('sync', this, answer);
  }
}

onAccountChange(CartModel.empty);

/** A line may come with the table of all its product's variants; it keeps what its own are called. */
function withVariantPairs(line: Attributes): Attributes {
  const table = line.variants?.values;
  if (!Array.isArray(table)) return line; // The `values` of a list is its method.
  const variants = table
    .filter(({ variant_id }) => variant_id === line.product_id)
    .flatMap(({ values }) => Object.entries(values).slice(0, 1))
    .map(([label, value]) => ({ label, value }));
  return { ...line, variants };
}

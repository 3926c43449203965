import { commerce } from '@/lib/api';
import { daysUntil, formatDate } from '@/lib/dates';
import { type Attributes, Model } from '@/lib/framework';

/** If the next shipment is at most this many days away, the page says that it comes very soon. */
const soon = 3;
/** If the next shipment is at most this many days away, it can't be skipped or sent earlier. */
const MAX_DAYS_TO_DELIVERY = 1;

/**
 * The values that the page shows for missing fields. They aren't attributes of the model, because `changeStatus` sends
 * all attributes to the shop.
 */
const shownDefaults = {
  sku: null,
  product: {},
  quantity: 1,
  next_ship_date: '11/27/2018',
  last_ship_date: '10/10/2018',
  status: 'A',
  delivery_cadence_value: 1,
  delivery_cadence_unit: '',
  wallet_card: { nickname: '' },
  shipping_address: {},
  shipping_method: { method_type: 'Not Defined' },
};

/** A product that the shop delivers to a customer at regular intervals. */
export class SubscriptionModel extends Model {
  private changing?: Promise<void>;

  override url = (): string => commerce`/repeat_delivery/${this.id}`;

  get status(): string {
    return this.get('status') ?? shownDefaults.status;
  }

  override for_template(): Attributes {
    const record: Attributes = { ...shownDefaults, ...this.attributes };
    const { next_ship_date, last_ship_date, status } = record;
    const isActive = status === 'A';
    const daysLeft = daysUntil(next_ship_date);
    return {
      ...record,
      nextShipmentDate: formatDate(next_ship_date),
      lastShipmentDate: last_ship_date ? formatDate(last_ship_date) : null,
      isStatusCancelled: status === 'C',
      isStatusBackordered: this.isStatusBackordered(),
      wasLastShipmentRecent: !!last_ship_date && daysUntil(last_ship_date) >= -1 && this.isStatusShipped(),
      isNextShipmentSoon: isActive && daysLeft <= soon,
      shouldBeLocked: isActive && daysLeft <= MAX_DAYS_TO_DELIVERY,
    };
  }

  isStatusBackordered = (): boolean => this.wasLastOrder('backordered');

  isStatusShipped = (): boolean => this.wasLastOrder('shipped');

  private wasLastOrder(status: string): boolean {
    return this.get('last_order_status')?.toLowerCase() === status;
  }

  /**
   * Cancels ("C") or resumes ("A") the subscription. The page shows the new status at once, and the old one again if
   * the request fails. Until the request has ended, further calls send nothing and return the same promise.
   */
  changeStatus(status: 'A' | 'C', more: object = {}): Promise<void> {
    this.changing ??= this.sendStatus(status, more).finally(() => {
      this.changing = undefined;
    });
    return this.changing;
  }

  private async sendStatus(status: 'A' | 'C', more: object): Promise<void> {
    const before = this.get('status');
    this.set({ status });
    try {
      const fields = { ...this.attributes, ...more };
      const answer = await this.sendTo<Attributes>(this.url(), fields, { method: 'PUT' });
      this.set(answer || {});
    } catch {
      // `HttpErrorManager` has shown the error. The shop may still have made the change, so the list is loaded again.
      this.set({ status: before });
      await this.collection?.fetch().catch(() => {});
    }
  }
}

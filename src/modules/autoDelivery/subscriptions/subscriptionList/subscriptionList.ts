import { View } from '@/lib/framework';
import type { SubscriptionCollection } from '../collections/subscriptionsCollection';
import type { SubscriptionModel } from '../models/subscriptionModel';
import { SubscriptionItem } from './subscriptionItem/subscriptionItem';
import list from './subscriptionList.html?template';

interface Options {
  el: JQuery;
  items: SubscriptionCollection;
}

/** The active subscriptions, and below them the canceled ones. */
export class SubscriptionsList extends View {
  private subscriptions: SubscriptionCollection;
  private words = '';

  constructor({ el, items }: Options) {
    super({ el });
    this.subscriptions = items;
    this.listenTo(items, 'change', this.render);
  }

  override render(): this {
    const drawn = this.renderItems(this.subscriptions, SubscriptionItem);
    const select = (status: string) =>
      drawn.filter((_item, place) => {
        const item = this.subscriptions.at(place);
        return item.status === status && this.isAbout(item);
      });
    const [active, cancelled] = [select('A'), select('C')];
    this.$el.html(list({ count: active.length + cancelled.length, hasCancelled: cancelled.length > 0 }));
    this.$('.e-active').append(active);
    this.$('.e-cancelled').append(cancelled);
    return this;
  }

  filter(words: string): void {
    this.words = words.trim().toLowerCase();
    this.render();
  }

  private isAbout(item: SubscriptionModel): boolean {
    return (item.get('product')?.name ?? '').toLowerCase().includes(this.words);
  }
}

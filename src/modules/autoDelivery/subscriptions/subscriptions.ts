import { PageView } from '@/lib/PageView';
import { SubscriptionCollection } from './collections/subscriptionsCollection';
import { SubscriptionsList } from './subscriptionList/subscriptionList';
import page from './subscriptions.html?template';
import './subscriptions.scss';

/** The page on which customers search, cancel and resume their auto-delivery subscriptions. */
export class SubscriptionsView extends PageView {
  private list?: SubscriptionsList;

  override preinitialize(): void {
    this.className = 'subscriptions';
    this.events = {
      'input [type="search"]': () => this.list?.filter(String(this.$('[type="search"]').val())),
    };
  }

  override async load(): Promise<void> {
    const items = new SubscriptionCollection();
    if (!(await this.hasLoaded(items.fetch()))) return;
    this.fill(page({ count: items.length }));
    this.list = this.own(new SubscriptionsList({ el: this.$('.subscriptions__list'), items })).render();
  }
}

export default () => new SubscriptionsView();

import type { Deals } from '@/collections/deals';
import { View } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import deal from './deal.html?template';
import page from './deals.html?template';
import './deals.scss';

class DealItemView extends View {
  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'card card--link deal';
    this.template = deal;
  }
}

/** The page with the offers of our partners. */
export class DealsView extends PageView {
  declare collection: Deals;

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.collection.fetch()))) return;
    this.$content.html(page({ hasDeals: this.collection.length > 0 }));
    this.$('.cards').append(this.renderItems(this.collection, DealItemView));
    this.announce();
  }
}

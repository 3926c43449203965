import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { ScorePieComponent } from '@/shared/views/scorePieComponent/ScorePieComponent';
import { EventsManager } from '@/util/EventsManager';
import { offerAgain } from '@/views/partFailure';
import type { KibblewiseProductsCollection } from '../../collections/KibblewiseProductsCollection';
import template from './foods.html?template';

interface Options {
  /** Contains both lists of foods and the button that loads more. */
  el: HTMLElement | JQuery;
  productList: KibblewiseProductsCollection;
}

const primaryCount = 4;

/** The foods that suit a pet: the best four, and the others below the box where owners ask a vet. */
export class ResultsProductListComponent extends View {
  private productList: KibblewiseProductsCollection;

  constructor({ el, productList }: Options) {
    super({ el });
    this.productList = productList;
    offerAgain(this, productList, t('kibblewise.results.loadFailure'));
    this.listenTo(productList, 'request', this.showWaiting);
    this.listenTo(productList, 'sync error', () => this.$el.removeAttr('aria-busy'));
  }

  override preinitialize(): void {
    this.events = { 'click .e-more-results': this.showMore };
  }

  /**
   * Dims the list, or shows placeholders while it is empty. The rest of the page stays usable, so that people can go on
   * choosing filters.
   */
  private showWaiting(): void {
    this.$el.attr('aria-busy', 'true');
    if (this.productList.length) return;
    const place = '<li class="skeleton" aria-hidden="true"></li>';
    this.$('.foodResults__primary').html(place.repeat(primaryCount));
  }

  override render(): this {
    const foods = this.productList.map((product) => ({ ...product.toJSON(), childId: product.getChildId() }));
    this.$('.foodResults__primary').html(template({ foods: foods.slice(0, primaryCount) }));
    this.$('.foodResults__secondary').html(template({ foods: foods.slice(primaryCount) }));
    for (const el of this.$('.e-pie').get()) new ScorePieComponent({ el, scoreValue: el.dataset['score']! });
    this.$('.e-more-results').prop('hidden', !this.productList.next);
    return this;
  }

  private async showMore(): Promise<void> {
    const shown = this.$('.foodCard').length;
    try {
      await this.when(whileLoading(this.productList.getMoreProducts()));
      // The button disappears with the last page, so the focus moves to the first new food.
      this.$('.foodCard').eq(shown).attr('tabindex', -1).trigger('focus');
    } catch (failure) {
      EventsManager.trigger('loadFailure', failure);
    }
  }
}

import { Threads } from '@/collections/threads';
import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { addMore, offerAgain } from '@/views/partFailure';
import { consultationItems } from './consultationItems';

/** The list of closed consultations, which loads page by page. Triggers "drawn" after each page. */
export class FinishedConsultationsView extends View {
  /** The consultations of all pages that are loaded. */
  declare collection: Threads;
  private page!: Threads;
  private request?: JQueryXHR;

  override preinitialize(): void {
    this.events = { 'click .show-more-items': this.loadMore };
  }

  override initialize(): void {
    this.collection = new Threads();
    offerAgain(this, this.collection, t('consultations.closed.failure'));
    this.listenTo(this.collection, 'sync', () => {
      this.$('ul').empty();
      this.show(this.collection);
    });
  }

  /** Loads the first page again, which replaces the list. */
  load(): void {
    this.request?.abort();
    this.request = this.collection.getFinishedConsultations();
  }

  loadMore(): Promise<void> {
    return addMore(this.$('.show-more-items'), async () => {
      const next = new Threads();
      next.page = this.page.page + 1;
      this.request = next.getFinishedConsultations();
      await this.when(this.request);
      // If another consultation was closed in the meantime, this page repeats the last entry of the previous page.
      next.remove(this.collection.models);
      this.collection.add(next.models);
      this.show(next);
    });
  }

  private show(page: Threads): void {
    this.page = page;
    this.$('ul').append(consultationItems(page));
    const { pagination } = page;
    this.$('.pager').prop('hidden', page.page * page.limit >= (pagination?.total_items ?? 0));
    this.trigger('drawn');
  }
}

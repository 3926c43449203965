import $ from 'jquery';
import { ExpertWrittenContentCollection } from '@/collections/expertWrittenContent';
import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import type { Styler } from '@/models/styler';
import { addMore, offerAgain } from '@/views/partFailure';
import section from './writtenContent.html?template';
import items from './writtenContentItems.html?template';

/** The articles and answers of an expert, with a button to load more. Stays hidden if there are none. */
export class ExpertWrittenContentComponent extends View<Styler> {
  /** The page of the list that was loaded last. */
  declare collection: ExpertWrittenContentCollection;

  override preinitialize(): void {
    this.template = section;
    this.events = { 'click .show-more-written-content': this.showMore };
  }

  override initialize(): void {
    this.collection = new ExpertWrittenContentCollection(this.model.id);
    offerAgain(this, this.collection, t('expert-profile.content.failure'));
    this.listenTo(this.collection, 'sync', () => this.show(this.collection));
  }

  override render(): this {
    super.render();
    this.collection.fetch();
    return this;
  }

  private show(page: ExpertWrittenContentCollection): JQuery {
    this.collection = page;
    if (page.length) this.$el.prop('hidden', false);
    this.$('.pager').prop('hidden', !page.isFull);
    return $(items({ items: page.toJSON() }).trim()).appendTo(this.$('ul'));
  }

  showMore(): Promise<void> {
    return addMore(this.$('.show-more-written-content'), async () => {
      const next = new ExpertWrittenContentCollection(this.model.id, this.collection.page + 1);
      await this.when(next.fetch());
      // Moves the focus to the first new entry, because the button is hidden after the last page.
      this.show(next).first().find('a').trigger('focus');
    });
  }
}

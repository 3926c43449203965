import { type Attributes, Collection, type ItemView, Model, type Pagination, View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { enterPressed } from '@/lib/utilities';
import { ErrorManager } from '@/util/ErrorManager';
import { addMore } from '@/views/partFailure';
import type { EducationalCenterModel } from '../models/EducationalCenterModel';
import { EducationalCenterManager } from '../utils/EducationalCenterManager';
import { keepFilters, type PageKey, readFilters } from '../utils/filterRecord';
import list from './pagedList.html?template';

/** The class of an item's model. */
export type ItemModel = new (record: Attributes) => Model;

/** The properties that all lists with the same type of content share. */
export interface ListKind {
  itemView: ItemView;
  /** The class of the items' models, if the template of an item needs more than its record. */
  model?: ItemModel;
  /** The name of the items, such as "articles" in "Show more articles". */
  word: string;
  pageKey: PageKey;
  /**
   * The address of the page with all items. Search engines find its second page at this address with "2/" at the end.
   */
  address?: string;
  classes?: string;
}

interface PagedListOptions extends ListKind {
  /** The model whose response contains the items. Its `withPage` makes the model for the next page. */
  source: EducationalCenterModel;
  items: Attributes[];
  pagination?: Pagination;
}

/** A list with a button that loads more items. */
export abstract class PagedListView extends View {
  protected pagination: Pagination;

  constructor(protected options: PagedListOptions) {
    super();
    this.pagination = { page: 1, ...options.pagination };
  }

  override preinitialize(): void {
    this.tagName = 'section';
    this.className = 'pagedList';
    this.events = {
      'click .e-load-more': this.loadMore,
      // Browsers handle the Enter key only for links with an address.
      'keydown .e-load-more:not([href])': (event) => enterPressed(event) && this.loadMore(event),
    };
  }

  abstract get title(): string;
  /** Returns the items of this list from the response for another page. */
  protected abstract itemsOf(answer: EducationalCenterModel): Attributes[];
  /** True if the address changes when people load more items: it then ends with the number of the last page. */
  protected abstract get movesAddress(): boolean;

  override render(): this {
    const { word, classes } = this.options;
    const more = t('educationalCenter.related.loadMore', { item: word });
    this.$el.html(list({ title: this.title, more, classes }));
    return this.append(this.options.items);
  }

  protected append(records: Attributes[]): this {
    const { itemView, model = Model } = this.options;
    const items = new Collection(records.map((record) => new model(record)));
    this.$('ul').first().append(this.renderItems(items, itemView));
    return this.showEnd();
  }

  async loadMore(event: JQuery.TriggeredEvent): Promise<void> {
    event.preventDefault();
    await addMore(this.$('.e-load-more'), async () => {
      const { source, pageKey } = this.options;
      const page = this.nextPage;
      const answer = source.withPage(pageKey, page);
      ErrorManager.clearErrors();
      await this.when(whileLoading(answer.fetch()));
      this.pagination.page = page;
      keepFilters({ ...readFilters(), [pageKey]: page });
      if (this.movesAddress)
        app.navigate(`${this.options.address}${page}/`, { trigger: false, replace: true });
      this.append(this.itemsOf(answer));
    });
  }

  private get nextPage(): number {
    return this.pagination.page! + 1;
  }

  private showEnd(): this {
    const { page = 1, limit = 0, total_items } = this.pagination;
    const isComplete = total_items !== undefined && page * limit >= total_items;
    const { address } = this.options;
    const button = this.$('.e-load-more').prop('hidden', isComplete).removeAttr('rel href');
    const hasPages = address && EducationalCenterManager.isContentCenter();
    if (!isComplete && hasPages) button.attr({ rel: 'next', href: `${address}${this.nextPage}/` });
    return this;
  }
}

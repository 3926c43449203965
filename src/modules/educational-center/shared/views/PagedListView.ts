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

/** Makes the model of an item. */
export type ItemModel = new (record: Attributes) => Model;

/** What all lists of a kind of content have in common. */
export interface ListKind {
  itemView: ItemView;
  /** Whose template data the items have, where it isn't the plain record. */
  model?: ItemModel;
  /** "articles", as in "Show more articles". */
  word: string;
  pageKey: PageKey;
  /** Of the listing with all of them; its pages have addresses for search engines. */
  address?: string;
  classes?: string;
}

interface PagedListOptions extends ListKind {
  /** The answer that the items are from; it also asks for more of them. */
  source: EducationalCenterModel;
  items: Attributes[];
  pagination?: Pagination;
}

/** A list that grows page by page. */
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
      // A link without an address doesn't hear the key by itself.
      'keydown .e-load-more:not([href])': (event) => enterPressed(event) && this.loadMore(event),
    };
  }

  abstract get title(): string;
  /** The items for this list in the answer to a page. */
  protected abstract itemsOf(answer: EducationalCenterModel): Attributes[];
  /** Whether the address follows the pages. */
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

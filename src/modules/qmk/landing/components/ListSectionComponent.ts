import $ from 'jquery';
import type { Collection } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { type StripOptions, TileStrip } from '@/modules/shop/shared/components/tileStrip/TileStrip';
import type { CategoriesCollection } from '@/shared/collections/CategoriesCollection';
import placeholders from './listSectionTemplate.html?template';

interface Options extends Omit<StripOptions, 'title'> {
  /** The key of the title's text in the phrase files. */
  title: string;
  isProduct?: boolean;
}

/**
 * A row of categories or products from the shop. It shows placeholders until they have loaded. If there are none, the
 * row is removed.
 */
export class ListSectionComponent extends TileStrip {
  private readonly isProduct: boolean;

  constructor({ title, isProduct = false, ...options }: Options) {
    super({ ...options, title: t(title) });
    this.isProduct = isProduct;
  }

  async load(): Promise<void> {
    await this.when(this.options.collection.fetch({ cache: false })).catch(() => {});
    if (this.list.length) this.render();
    else this.remove();
  }

  private get list(): Collection {
    const { collection, isPetCategory } = this.options;
    return isPetCategory ? (collection as CategoriesCollection).getPetCategories() : collection;
  }

  protected override renderTiles(): HTMLElement[] {
    const { list } = this;
    const { itemView, isPetCategory } = this.options;
    if (!list.length)
      return $(placeholders({ isProduct: this.isProduct }).trim())
        .filter('li')
        .get();
    return this.renderItems(list, itemView, { isPetCategory });
  }
}

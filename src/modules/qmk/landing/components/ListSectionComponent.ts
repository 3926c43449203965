import $ from 'jquery';
import { t } from '@/lib/phrases';
import { type StripOptions, TileStrip } from '@/modules/shop/shared/components/tileStrip/TileStrip';
import type { CategoriesCollection } from '@/shared/collections/CategoriesCollection';
import placeholders from './listSectionTemplate.html?template';

interface Options extends Omit<StripOptions, 'title'> {
  /** A phrase's key. */
  title: string;
  isProduct?: boolean;
}

/** A row of the catalogue; until it has come, gray things keep its place. */
export class ListSectionComponent extends TileStrip {
  private readonly isProduct: boolean;

  constructor({ title, isProduct = false, ...options }: Options) {
    super({ ...options, title: t(title) });
    this.isProduct = isProduct;
  }

  protected override renderTiles(): HTMLElement[] {
    const { collection, itemView, isPetCategory } = this.options;
    const list = isPetCategory ? (collection as CategoriesCollection).getPetCategories() : collection;
    if (!list.length)
      return $(placeholders({ isProduct: this.isProduct }).trim())
        .filter('li')
        .get();
    return this.renderItems(list, itemView, { isPetCategory });
  }
}

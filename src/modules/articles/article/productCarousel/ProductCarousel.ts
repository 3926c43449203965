import { ViewWith } from '@/lib/framework';
import { startProductSlides } from '@/views/productSlides';
import productSlides from './productSlides.html?template';
import { productsByCategory } from './products';
import './productCarousel.scss';

interface Options {
  el: HTMLElement | JQuery;
  /** The page of the article. Its breadcrumbs contain the category. */
  page: JQuery;
}

/** A carousel with products that fit the category of an article. It stays hidden if the category has none. */
export class ProductCarousel extends ViewWith<Options> {
  getCategoryName(): string {
    return this.options.page.find('.breadcrumbs li').eq(1).text().trim() || 'Health';
  }

  override render(): this {
    const name = this.getCategoryName();
    if (!Object.hasOwn(productsByCategory, name)) return this;
    this.$('ul').html(productSlides({ products: productsByCategory[name] }));
    startProductSlides(this, 3000);
    return this;
  }
}

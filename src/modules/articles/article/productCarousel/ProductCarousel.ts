import type Swiper from 'swiper';
import { View } from '@/lib/framework';
import productSlides from './productSlides.html?template';
import { productsByCategory, type ShopProduct } from './products';
import './productCarousel.scss';

interface Options {
  el: HTMLElement | JQuery;
  /** The article's page, whose breadcrumbs name the category. */
  page: JQuery;
}

/** Products of the shop that suit an article; hidden where there are none. */
export class ProductCarousel extends View {
  private page: JQuery;

  constructor({ el, page }: Options) {
    super({ el });
    this.page = page;
  }

  getCategoryName(): string {
    return this.page.find('.breadcrumbs li').eq(1).text().trim() || 'Health';
  }

  override render(): this {
    const name = this.getCategoryName();
    if (Object.hasOwn(productsByCategory, name)) this.renderCarouselProducts(productsByCategory[name]!);
    return this;
  }

  private async renderCarouselProducts(products: ShopProduct[]): Promise<void> {
    const { startCarousel } = await this.when(import('@/lib/carousel'));
    this.$('ul').html(productSlides({ products }));
    this.$el.prop('hidden', false);
    const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
    const carousel = startCarousel(this.$('.swiper')[0]!, {
      loop: true,
      autoplay: !isCalm && { pauseOnMouseEnter: true },
      spaceBetween: 20,
      navigation: {
        prevEl: this.$('.e-products-previous')[0]!,
        nextEl: this.$('.e-products-next')[0]!,
      },
      breakpoints: { 320: { slidesPerView: 1 }, 480: { slidesPerView: 2 }, 640: { slidesPerView: 3 } },
    });
    this.onRemove(() => carousel.destroy());
    if (!isCalm) this.restAfterTurning(carousel);
  }

  /** The slides find their new size first. */
  private restAfterTurning(carousel: Swiper): void {
    const rest = () => {
      carousel.autoplay.stop();
      this.later(500, () => carousel.autoplay.start());
    };
    window.addEventListener('orientationchange', rest);
    this.onRemove(() => window.removeEventListener('orientationchange', rest));
  }
}

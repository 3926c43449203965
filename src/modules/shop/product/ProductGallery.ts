import $ from 'jquery';
import type Swiper from 'swiper';
import { View } from '@/lib/framework';
import type { Product } from '@/models/product';
import gallery from './gallery.html?template';

/** The pictures of a product, one at a time. Moving the mouse over a picture shows an enlarged view. */
export class ProductGallery extends View<Product> {
  private carousel?: Swiper;

  override preinitialize(): void {
    this.className = 'productGallery';
    this.events = {
      'click .e-previous': () => this.carousel?.slidePrev(),
      'click .e-next': () => this.carousel?.slideNext(),
      'click .productGallery__dots button': ({ currentTarget }) =>
        this.carousel?.slideTo($(currentTarget).index()),
      'mouseenter [data-full]': this.startZoomImage,
      'mousemove [data-full]': this.moveZoomImage,
      'mouseleave [data-full]': this.stopZoomImage,
    };
  }

  override render(): this {
    const addresses: string[] = (this.model.get('images') ?? []).map(
      ({ url_thumbnail }: { url_thumbnail: string }) => url_thumbnail,
    );
    this.$el.html(gallery({ addresses, name: this.model.get('name') }));
    if (addresses.length > 1) this.startCarousel();
    return this;
  }

  private async startCarousel(): Promise<void> {
    const { startCarousel } = await this.when(import('@/lib/carousel'));
    const carousel = startCarousel(this.$('.swiper')[0]!, {
      on: { slideChange: ({ activeIndex }) => this.markDot(activeIndex) },
    });
    this.carousel = carousel;
    this.onRemove(() => carousel.destroy());
  }

  private markDot(place: number): void {
    this.$('[aria-current]').removeAttr('aria-current');
    this.$('.productGallery__dots button').eq(place).attr('aria-current', 'true');
  }

  private startZoomImage({ currentTarget }: JQuery.TriggeredEvent): void {
    const backgroundImage = `url(${JSON.stringify(currentTarget.dataset.full)})`;
    $('<div class="productGallery__zoom">').css({ backgroundImage }).appendTo(this.el);
  }

  private moveZoomImage({ currentTarget, clientX, clientY }: JQuery.TriggeredEvent): void {
    const { left, top, width, height } = currentTarget.getBoundingClientRect();
    const place = [(clientX! - left) / width, (clientY! - top) / height];
    this.$('.productGallery__zoom').css({
      backgroundPosition: place.map((part) => `${part * 100}%`).join(' '),
    });
  }

  private stopZoomImage(): void {
    this.$('.productGallery__zoom').remove();
  }
}

import $ from 'jquery';
import type Swiper from 'swiper';
import type { SwiperOptions } from 'swiper/types';

let carousels: Swiper[] = [];

const buttons: Record<string, 'slideNext' | 'slidePrev'> = {
  '.swiper-button-next': 'slideNext',
  '.swiper-button-prev': 'slidePrev',
};

/**
 * Makes the arrow buttons work. A button inside a carousel moves only that carousel. Other buttons move all carousels
 * of their page.
 */
function bindButtons(): void {
  $(document).off('.swiperAdapter');
  for (const [button, move] of Object.entries(buttons)) {
    $(document).on('click.swiperAdapter', button, ({ currentTarget }) => {
      const scope = currentTarget.closest('.swiper-initialized, [data-role="page"]');
      for (const carousel of carousels) if (scope?.contains(carousel.el)) carousel[move]();
    });
  }
}

export const SwiperAdapter = {
  /**
   * Starts all carousels in the document that match the selector. By default, they show one slide and repeat
   * endlessly.
   */
  async apply(
    selector = '.swiper',
    properties: SwiperOptions = { loop: true, slidesPerView: 1 },
  ): Promise<void> {
    const { startCarousel } = await import('@/lib/carousel');
    for (const carousel of carousels) if (!app.holds(carousel.el)) carousel.destroy();
    carousels = carousels.filter((carousel) => !carousel.destroyed);
    const added = $(selector).not('.swiper-initialized').get();
    carousels.push(...added.map((element) => startCarousel(element as HTMLElement, properties)));
    bindButtons();
  },
};

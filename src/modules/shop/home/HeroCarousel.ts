import $ from 'jquery';
import { View } from '@/lib/framework';
import hero from './heroCarousel.html?template';

/** A carousel with two offers. It moves on by itself until a customer uses it. */
export class HeroCarousel extends View {
  override render(): this {
    this.$el.html(hero());
    this.start();
    return this;
  }

  private async start(): Promise<void> {
    const { startCarousel } = await this.when(import('@/lib/carousel'));
    const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
    const carousel = startCarousel(this.$('.swiper')[0]!, {
      rewind: true,
      autoplay: !isCalm && { delay: 6000, pauseOnMouseEnter: true },
      navigation: { prevEl: this.$('.e-slide-previous')[0]!, nextEl: this.$('.e-slide-next')[0]! },
    });
    this.onRemove(() => carousel.destroy());
    carousel.on('slideChange', () => this.mark(carousel.activeIndex));
    this.$('.e-slide').on('click', ({ currentTarget }) => {
      carousel.autoplay.stop();
      carousel.slideTo(Number(currentTarget.dataset['index']));
    });
    this.mark(0);
  }

  /**
   * Marks the dot of the visible offer, and makes the other offer `inert`, so that its links can't get the keyboard
   * focus.
   */
  private mark(active: number): void {
    this.$('.swiper-slide').each((index, slide) => void $(slide).prop('inert', index !== active));
    this.$('.e-slide').each((index, dot) => void dot.setAttribute('aria-current', String(index === active)));
  }
}

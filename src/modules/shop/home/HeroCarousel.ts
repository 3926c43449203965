import $ from 'jquery';
import { View } from '@/lib/framework';
import hero from './heroCarousel.html?template';

/** Two offers that take turns, until someone touches them. */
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

  /** What isn't seen can't be reached by keys either. */
  private mark(active: number): void {
    this.$('.swiper-slide').each((index, slide) => void $(slide).prop('inert', index !== active));
    this.$('.e-slide').each((index, dot) => void dot.setAttribute('aria-current', String(index === active)));
  }
}

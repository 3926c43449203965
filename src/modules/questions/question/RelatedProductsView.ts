import { config } from '@/config';
import { View } from '@/lib/framework';
import product from '@/templates/openforum/relatedProduct.html?template';

const products = [
  { title: 'Gentle-stomach dry food', price: 'From $24.99', picture: 'kibble' },
  { title: 'Long-lasting chew bone', price: '$8.49', picture: 'chew' },
  { title: 'Calming round bed', price: 'From $39.99', picture: 'bed' },
  { title: 'Soft grooming brush', price: '$12.99', picture: 'brush' },
];

const addressOf = (picture: string): string =>
  new URL(
    `/shop/${picture}?utm_source=brindlo&utm_medium=answer`,
    config.constants.HOLLENBY_VET_SERVICES_PAGE,
  ).href;

/** Fills the product carousel below an answer; made on the block `.relatedProducts`. */
export class RelatedProductsView extends View {
  override initialize(): void {
    const slides = products.map((one) => product({ ...one, address: addressOf(one.picture) }));
    this.$('.swiper-wrapper').html(slides.join(''));
    this.start();
  }

  private async start(): Promise<void> {
    const { startCarousel } = await this.when(import('@/lib/carousel'));
    this.$el.prop('hidden', false);
    const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
    const carousel = startCarousel(this.$('.swiper')[0]!, {
      loop: true,
      spaceBetween: 20,
      breakpoints: { 320: { slidesPerView: 1 }, 480: { slidesPerView: 2 }, 640: { slidesPerView: 3 } },
      autoplay: !isCalm && { delay: 5000, pauseOnMouseEnter: true },
      navigation: {
        prevEl: this.$('.relatedProducts__previous')[0],
        nextEl: this.$('.relatedProducts__next')[0],
      },
    });
    this.onRemove(() => carousel.destroy());
    if (!isCalm) this.restOnTurn(carousel);
  }

  /** A turned phone lays the slides out anew; they move on once that is done. */
  private restOnTurn({ autoplay }: { autoplay: { stop(): boolean; start(): boolean } }): void {
    const turn = () => {
      autoplay.stop();
      this.later(500, () => autoplay.start());
    };
    window.addEventListener('orientationchange', turn);
    this.onRemove(() => window.removeEventListener('orientationchange', turn));
  }
}

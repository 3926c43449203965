import type { View } from '@/lib/framework';

/**
 * Shows a view with products as a carousel. The products are in its element `.swiper`, and its two icon buttons move
 * them. `delay` is the time between two automatic moves, in milliseconds.
 */
export async function startProductSlides(view: View, delay: number): Promise<void> {
  const { startCarousel } = await view.when(import('@/lib/carousel'));
  view.$el.prop('hidden', false);
  const prefersNoMotion = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const [prevEl, nextEl] = view.$('.btn--icon').get();
  const carousel = startCarousel(view.$('.swiper')[0]!, {
    loop: true,
    spaceBetween: 20,
    breakpoints: { 320: { slidesPerView: 1 }, 480: { slidesPerView: 2 }, 640: { slidesPerView: 3 } },
    autoplay: !prefersNoMotion && { delay, pauseOnMouseEnter: true },
    navigation: { prevEl, nextEl },
  });
  view.onRemove(() => carousel.destroy());
  if (prefersNoMotion) return;
  // After people have turned their phone, the carousel calculates its layout again. It pauses until that is done.
  const rest = () => {
    carousel.autoplay.stop();
    view.later(500, () => carousel.autoplay.start());
  };
  window.addEventListener('orientationchange', rest);
  view.onRemove(() => window.removeEventListener('orientationchange', rest));
}

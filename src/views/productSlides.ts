import type { View } from '@/lib/framework';

/** Shows a view's block of products, which pass by in its `.swiper`. Its two icon buttons move them back and on. */
export async function startProductSlides(view: View, delay: number): Promise<void> {
  const { startCarousel } = await view.when(import('@/lib/carousel'));
  view.$el.prop('hidden', false);
  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const [prevEl, nextEl] = view.$('.btn--icon').get();
  const carousel = startCarousel(view.$('.swiper')[0]!, {
    loop: true,
    spaceBetween: 20,
    breakpoints: { 320: { slidesPerView: 1 }, 480: { slidesPerView: 2 }, 640: { slidesPerView: 3 } },
    autoplay: !isCalm && { delay, pauseOnMouseEnter: true },
    navigation: { prevEl, nextEl },
  });
  view.onRemove(() => carousel.destroy());
  if (isCalm) return;
  // A turned phone lays the slides out anew; they move on once that is done.
  const rest = () => {
    carousel.autoplay.stop();
    view.later(500, () => carousel.autoplay.start());
  };
  window.addEventListener('orientationchange', rest);
  view.onRemove(() => window.removeEventListener('orientationchange', rest));
}

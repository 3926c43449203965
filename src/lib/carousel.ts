// Import this module only when a carousel is shown, so that other pages don't load it: await import('@/lib/carousel')
import Swiper from 'swiper';
import { Autoplay, Navigation } from 'swiper/modules';
import 'swiper/css';

export const startCarousel = (element: HTMLElement, options: Swiper['params']): Swiper =>
  new Swiper(element, { modules: [Autoplay, Navigation], ...options });

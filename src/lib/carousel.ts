// Loaded on demand, by those who show a carousel: import('@/lib/carousel')
import Swiper from 'swiper';
import { Autoplay, Navigation } from 'swiper/modules';
import 'swiper/css';

export const startCarousel = (element: HTMLElement, options: Swiper['params']): Swiper =>
  new Swiper(element, { modules: [Autoplay, Navigation], ...options });

import { LandingView } from '@/views/LandingView';
import { videoCover } from '@/views/videoCover';
import page from './tarnexa.html?template';
import content from './tarnexa.json';
import './tarnexa.scss';

/** A sponsor's landing page for its flea product. */
export class TarnexaView extends LandingView {
  override preinitialize(): void {
    this.className = 'brandPage';
    this.template = () => page({ ...content, videoCover });
    this.navLinks = [
      { title: 'About', target: 'brandPage__productCheckFeatures', isActive: true },
      { title: 'Top Rated Products', target: 'brandPage__topRatedProducts' },
      { title: 'How to Apply Tarnexa', target: 'brandPage__howToApply' },
      { title: 'FAQ', target: 'brandPage__FAQ' },
      { title: 'Safety Information', target: 'brandPage__informationRegarding' },
    ];
  }
}

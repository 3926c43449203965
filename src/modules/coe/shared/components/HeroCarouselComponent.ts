import { MiscManager } from '@/util/MiscManager';
import { CoeComponent } from './CoeComponent';
import hero from './hero.html?template';
import partnerBlock from './partner.html?template';
import './hero.scss';

/** The top of a page, with its title, a featured article, and the partner who sponsors the page. */
export class HeroCarouselComponent extends CoeComponent {
  override preinitialize(): void {
    this.template = (data) => hero({ ...data, partnerBlock });
    this.events = { 'click .e-read-article': this.openArticle };
  }

  openArticle(): void {
    const address = this.model.get('hero_link');
    if (address) MiscManager.openLink(address);
  }
}

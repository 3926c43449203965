import { MiscManager } from '@/util/MiscManager';
import { CoeComponent } from './CoeComponent';
import hero from './hero.html?template';
import partnerBlock from './partner.html?template';
import './hero.scss';

/** What a page is about, with the article that its editors recommend and the partner who pays for it. */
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

import { LandingView } from '@/views/LandingView';
import page from './becomeAnExpert.html?template';
import './becomeAnExpert.scss';

/** Invites vets, and others who know pets, to answer here. */
export class BecomeAnExpertView extends LandingView {
  override preinitialize(): void {
    this.className = 'becomeExpert';
    this.template = page;
    this.navLinksMenu = false;
  }
}

import { LandingView } from '@/views/LandingView';
import page from './becomeAnExpert.html?template';
import './becomeAnExpert.scss';

/** The page that invites vets and other pet experts to join Brindlo. */
export class BecomeAnExpertView extends LandingView {
  override preinitialize(): void {
    this.className = 'becomeExpert';
    this.template = page;
    this.navLinksMenu = false;
  }
}

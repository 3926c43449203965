import { PageView } from '@/lib/PageView';
import page from './thankYou.html?template';
import './thankYou.scss';

/** What is left to do for someone who has just registered for the membership. */
export class MembershipThankYouView extends PageView {
  override preinitialize(): void {
    this.className = 'membershipThanks';
    this.template = page;
  }
}

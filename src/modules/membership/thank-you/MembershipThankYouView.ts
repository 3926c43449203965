import { PageView } from '@/lib/PageView';
import page from './thankYou.html?template';
import './thankYou.scss';

/** The page after registering for the membership. It explains the last steps, and suggests articles. */
export class MembershipThankYouView extends PageView {
  override preinitialize(): void {
    this.className = 'membershipThanks';
    this.template = page;
  }
}

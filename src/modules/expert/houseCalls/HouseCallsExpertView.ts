import { PageView } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { BecomeHouseCallsExpertModal } from './BecomeHouseCallsExpertModal';
import page from './houseCallsExpert.html?template';
import './houseCallsExpert.scss';

/** The page that invites vets to make house calls for Brindlo. */
export class HouseCallsExpertView extends PageView {
  override preinitialize(): void {
    this.className = 'houseCallsExpert';
    this.template = page;
    this.events = { 'click .e-become-expert': this.showBecomeHouseCallsExpertModal };
  }

  showBecomeHouseCallsExpertModal({ currentTarget }: JQuery.TriggeredEvent): void {
    new BecomeHouseCallsExpertModal().show();
    AnalyticsManager.event('house-calls-expert-subscribe', 'click', '');
    AnalyticsManager.event(currentTarget.dataset.action, 'click', 'housecalls');
  }
}

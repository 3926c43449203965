import { PageView } from '@/lib/PageView';
import page from './claims.html?template';
import { ClaimItemDetailComponent } from './components/claimItemDetailComponent/ClaimItemDetailComponent';
import type { WellnessClaimModel } from './WellnessClaimModel';
import './claims.scss';

/** The base of the pages that show claims. They have their own back button. */
export class ClaimsView extends PageView {
  override preinitialize(): void {
    this.className = 'wellnessClaims';
    this.template = page;
    this.events = { 'click .e-back': () => app.goBackOr('/hollenby-pet-wellness-plan/dashboard/') };
  }

  protected append(claims: WellnessClaimModel[]): void {
    const cards = claims.map((model) => this.own(new ClaimItemDetailComponent({ model })).render().el);
    this.$('.wellnessClaims__list').append(cards);
  }
}

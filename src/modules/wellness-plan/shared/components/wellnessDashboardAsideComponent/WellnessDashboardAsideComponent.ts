import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import type { PageRecord } from '@/navigation/Navigator';
import { standBeside } from '@/views/besidePage';
import { offerAgain } from '@/views/partFailure';
import partFailure from '@/views/partFailure.html?template';
import logo from '../../logo.html?template';
import { WellnessClaimCollection } from '../../WellnessClaimCollection';
import { REIMBURSEMENT_TYPE, WellnessReimbursementModel } from '../../WellnessReimbursementModel';
import claimList from './claimList.html?template';
import reimbursementBox from './reimbursement.html?template';
import content from './wellnessAside.html?template';
import './wellnessAside.scss';

/**
 * The aside of the wellness pages, with contacts for help. Beside the dashboard it also shows how the member is paid, and
 * the latest claims. It loads without delaying the page, and stands at the end of the page on narrow windows.
 */
export class WellnessDashboardAsideComponent extends View {
  private claims = new WellnessClaimCollection();
  private reimbursement = new WellnessReimbursementModel();

  override preinitialize(): void {
    this.className = 'wellnessAside';
    this.events = { 'click .wellnessAside__reimbursement button': () => this.reimbursement.fetch() };
  }

  renderPage({ name, view }: PageRecord): void {
    const isDashboard = name === 'hollenby-pet-wellness-plan/dashboard';
    this.$el.html(content({ isDashboard, logo }));
    standBeside(this, view, '.wellnessPlan__aside');
    if (isDashboard) this.load();
  }

  private load(): void {
    offerAgain(this, this.claims, t('wellnessPlan.aside.claimsFailed'));
    this.listenTo(this.claims, 'error', () => this.$('.wellnessAside__claims').prop('hidden', false));
    this.listenTo(this.claims, 'sync', this.renderClaims);
    this.listenTo(this.reimbursement, 'sync', this.renderReimbursement);
    this.listenTo(this.reimbursement, 'error', () =>
      this.showReimbursement(partFailure({ text: t('wellnessPlan.aside.failed') })),
    );
    this.claims.fetch();
    this.reimbursement.fetch();
  }

  private renderClaims(): void {
    const claims = this.claims.map((claim) => claim.for_template());
    this.$('.wellnessAside__claims').prop('hidden', !claims.length).find('ul').html(claimList({ claims }));
  }

  private renderReimbursement(): void {
    const { bank_account, check_delivery_address, reimbursement_type } = this.reimbursement.attributes;
    const isBank = reimbursement_type === REIMBURSEMENT_TYPE.BANK_ACCOUNT;
    const data = { isBank, bank: bank_account ?? {}, address: check_delivery_address ?? {} };
    this.showReimbursement(reimbursementBox(data));
  }

  private showReimbursement(content: string): void {
    this.$('.wellnessAside__reimbursement').prop('hidden', false).find('> div').html(content);
  }
}

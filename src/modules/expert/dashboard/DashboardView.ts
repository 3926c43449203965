import { api, get } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { Profile } from '@/models/profile';
import { Stats } from '@/models/stats';
import page from './dashboard.html?template';
import { datesOf, periods } from './period';
import statsTable from './statsTable.html?template';
import { WithdrawModal } from './WithdrawModal';
import './dashboard.scss';

/** The page with an expert's earnings and statistics, next to the averages of all experts. */
export class DashboardView extends PageView<Stats> {
  private profile = new Profile({ kind: 'stylers' });

  override preinitialize(): void {
    this.model = new Stats();
    this.events = { 'click .e-withdraw': this.openWithdrawal, 'change #statsSelect': this.getStatsData };
  }

  override async load(): Promise<void> {
    const stats = this.model.fetch({ expires: 5 * MINUTE });
    if (await this.hasLoaded(stats)) this.render();
  }

  override render(): this {
    this.fill(page({ ...this.model.get('expert_stats'), periods }));
    return this.showStats(this.model);
  }

  private showStats(stats: Stats): this {
    this.$('#dashboardStatsTable').html(statsTable({ ...stats.for_template(), rating, percentage }));
    return this;
  }

  private async getStatsData(): Promise<void> {
    const chosen = () => String(this.$('#statsSelect').val());
    const period = chosen();
    const answer = await this.when(whileLoading(get(api`/api/stylers/me/stats.json`, datesOf(period))));
    // If the expert has chosen another period since, this response is out of date.
    if (period === chosen()) this.showStats(new Stats(answer.data));
  }

  /** Opens the withdrawal dialog with the saved wallet account. If the profile can't be loaded, the field is empty. */
  private async openWithdrawal(): Promise<void> {
    await this.when(whileLoading(this.profile.fetch())).catch(() => {});
    const account = this.profile.get('paypal_account') ?? '';
    new WithdrawModal({ account, refresh: () => this.load() }).show();
  }
}

const rating = (stars?: number): string => (stars ? `${stars}/5` : '-');
const percentage = (rate?: number): string => `${Math.trunc(rate ?? 0)}%`;

import { eventBus } from '@/lib/eventBus';
import { whileLoading } from '@/lib/loading';
import { ClaimsView } from '../shared/ClaimsView';
import { WellnessClaimCollection } from '../shared/WellnessClaimCollection';

/** The page with all claims of the member, a few at a time. */
class ClaimHistoryPage extends ClaimsView {
  private claims = new WellnessClaimCollection();

  override preinitialize(): void {
    super.preinitialize();
    this.events = { ...(this.events as object), 'click .e-more': this.showMore };
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.claims.fetch()))) return;
    this.fill();
    this.$('.e-no-claims').prop('hidden', this.claims.length > 0);
    this.show();
  }

  private show(): void {
    this.append(this.claims.models);
    this.$('.pager').prop('hidden', !this.claims.hasNextPage());
  }

  private async showMore(): Promise<void> {
    const button = this.$('.e-more').prop('disabled', true);
    try {
      await this.when(whileLoading(this.claims.fetchNextPage()));
      this.show();
    } catch (failure) {
      eventBus.trigger('loadFailure', failure);
    } finally {
      button.prop('disabled', false);
    }
  }
}

export default () => new ClaimHistoryPage();

import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { OwnPetsView } from '@/views/OwnPetsView';
import page from './dashboard.html?template';
import './dashboard.scss';

/** The page with the benefits of the membership and the member's pets. */
export class MembershipDashboardView extends PageView {
  private pets!: OwnPetsView;

  override preinitialize(): void {
    this.className = 'memberDashboard';
    this.template = page;
  }

  override fill(): this {
    super.fill();
    this.pets = this.own(new OwnPetsView({ title: t('membership.dashboard.pets') }));
    this.$('.memberDashboard__pets').append(this.pets.render().el);
    return this;
  }

  override onEnter(): void {
    super.onEnter();
    this.pets.refresh();
  }
}

import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { UserManager } from '@/util/UserManager';
import { OnboardingQuestionnaireModel } from '../onboarding/models/OnboardingQuestionnaireModel';
import { BannerComponent } from '../shared/components/bannerComponent/BannerComponent';
import page from './finished.html?template';

/** The last page of the plan's setup: it confirms that the plan is ready. */
class FinishedPage extends PageView {
  /** The request that reloads the member's account, in which the plan is now set up. */
  private account?: Promise<unknown>;

  override preinitialize(): void {
    this.events = { 'click .e-finish': this.finishQuestionnaire };
  }

  override load(): void {
    this.account = UserManager.reloadUser();
    this.fill(page({ planId: OnboardingQuestionnaireModel.read().planId ?? '' }));
    new BannerComponent({ el: this.$('.e-banner') }).render().animateBar(80, 100);
  }

  private async finishQuestionnaire(): Promise<void> {
    await this.when(whileLoading(this.account!));
    const comesFromDashboard = sessionStorage.getItem('isCompletingSetupFromDashboard');
    if (comesFromDashboard && UserManager.hasCompletedOnboardingSetup()) {
      sessionStorage.removeItem('isCompletingSetupFromDashboard');
      app.navigate('/hollenby-pet-wellness-plan/dashboard/');
    } else {
      app.navigate('/');
    }
  }
}

export default () => new FinishedPage();

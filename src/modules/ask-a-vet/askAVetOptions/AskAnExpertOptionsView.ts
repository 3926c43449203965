import $ from 'jquery';
import { PageView } from '@/lib/PageView';
import { AskAnExpertConfig } from '@/shared/models/AskAnExpertConfig';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import {
  asNewQuestion,
  isPaidFor,
  type PendingQuestion,
  readPendingQuestion,
  storePendingQuestion,
} from '@/shared/utils/pendingQuestion';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { UserManager } from '@/util/UserManager';
import page from './askAVetOptions.html?template';
import { OptionSelectorComponent } from './components/OptionSelectorComponent';
import { OptionTimelineSelectorComponent } from './components/OptionTimelineSelectorComponent';
import type { AskAVetOptionsModel } from './models/AskAVetOptionsModel';
import './askAVetOptions.scss';

const reports = {
  question: { label: 'Expedited', value: 3 },
  consultation: { label: 'Full Consult', value: 5 },
};

/** The page on which owners choose between a chat with a vet and one quick answer. */
export class AskAnExpertOptionsView extends PageView<AskAVetOptionsModel> {
  private plans!: OptionSelectorComponent;
  private usedValue!: number | null;

  override initialize(): void {
    this.usedValue = null;
  }

  override async load(): Promise<void> {
    const isReviewer = UserManager.isUserMordor();
    const hasHollenbyInsurance = UserManager.hasHollenbyInsurance();
    const hasQuestion = !!readPendingQuestion().question;
    this.fill(page({ isReviewer, hasHollenbyInsurance, hasQuestion }));
    const request = this.model.fetch();
    if (await this.hasLoaded(request)) this.drawPlans(hasHollenbyInsurance);
  }

  private drawPlans(hasHollenbyInsurance: boolean): void {
    const { question, consultation } = this.model.getPricingInfo();
    this.plans = this.own(
      new OptionSelectorComponent({
        el: this.$('.e-option-selector'),
        prices: { question: question.at(-1)!, consultation: consultation[0]! },
        hasHollenbyInsurance,
        onConfirmOption: () => this.onContinue(),
      }),
    ).render();
    const el = this.$('.e-option-timeline-selector');
    if (!el.length) return;
    const speeds = new OptionTimelineSelectorComponent({
      el,
      pricingInfo: question,
      onSelectTimelineOption: ({ oldPrice }) => {
        this.usedValue = oldPrice;
      },
    });
    this.own(speeds).render().selectDefault();
  }

  private onContinue(): void {
    const { QUESTION_TYPE_URGENT, CONSULTATION_TYPE_TEXT } = AskAnExpertConfig;
    const plan = this.plans.getValue();
    const option = plan === 'question' ? QUESTION_TYPE_URGENT : CONSULTATION_TYPE_TEXT;
    AnalyticsManager.trackEvent({ name: 'Paid', category: 'Raz i Zoz', ...reports[plan!] });
    const { expert, wellness, ...pending } = readPendingQuestion();
    // If the daily limit has refused the free question, the paid one is saved as a new question.
    const isRefused = localStorage.getItem('isBlockedFreeQuestions') && !isPaidFor(pending.questionId);
    const record = option === QUESTION_TYPE_URGENT && isRefused ? asNewQuestion(pending) : pending;
    storePendingQuestion({
      ...record,
      plan,
      option,
      covenda: UserManager.hasCovendaInsurance(),
      membership: UserManager.hasMembership(),
      ...wellnessOf(record),
      usedValue: this.usedValue,
    });
    AskAVetNavigationHelper.nextStepFromAskAnExpertOptions();
  }

  /** Hides the ad at the top, so that the two choices come first. */
  override onPageCreate(): void {
    $('.page-top-ads').prop('hidden', true);
  }

  /**
   * Opens the choice of the pet if people come back after their question was sent. `later` waits until the browser has
   * finished going back.
   */
  override onEnter(): void {
    super.onEnter();
    if (AskAVetNavigationHelper.getPendingQuestion()) return;
    this.later(0, () => app.navigate(AskAVetNavigationHelper.getEntryPage(), { replace: true }));
  }

  override onExit(): void {
    $('.page-top-ads').prop('hidden', false);
  }
}

/** Returns the field `wellness`, which says whether a wellness plan pays, or no field if that isn't known. */
function wellnessOf({ remainingValue }: PendingQuestion): PendingQuestion {
  if (remainingValue) return { wellness: remainingValue > 0 };
  return UserManager.hasWellnessPlan() ? { wellness: true } : {};
}

import { config } from '@/config';
import type { HealthyWeightCalculatorResults } from '@/shared/models/HealthyWeightCalculatorResults';
import { FeedbackComponent } from '@/shared/views/feedbackComponent/FeedbackComponent';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import type { NotHelpfulTexts } from '@/views/NotHelpfulModal';
import { helpfulLine } from '../shared/helpfulLine';

const name = 'Healthy Pet Weight Calculator';

/** Asks whether the calculator's result was helpful. */
export class CalculatorFeedback extends FeedbackComponent {
  /** `count` is how many people found the calculator helpful. It is known already, so `fetch` loads nothing. */
  constructor(el: JQuery, results: HealthyWeightCalculatorResults, count: number) {
    super({
      el,
      model: {
        fetch: async () => {},
        get: () => count,
        markAsHelpful: () => results.markAsHelpful(),
        markAsUnhelpful: (reason) => results.markAsUnhelpful(reason),
      },
      shareName: name,
      shareUrl: `${config.constants.APP_URL}/healthy-weight-calculator/`,
      onShare: () => AnalyticsManager.event('healthy-weight-tool-share', 'twitter', name),
    });
  }

  protected override countLine(count: number): string {
    return helpfulLine(count);
  }

  protected override reasonTexts(): NotHelpfulTexts {
    return {
      title: `Did you find our ${name} unhelpful?`,
      label: 'If you are, please tell us why and click "Yes" to submit',
      placeholder: 'Type your reason(s) here',
    };
  }

  /** Unlike other tools, this one raises the count for every vote, even for "not helpful". */
  protected override finish(): void {
    super.finish(this.count + 1);
  }

  protected override goOn(): void {
    document.getElementById('try-again')?.focus();
  }
}

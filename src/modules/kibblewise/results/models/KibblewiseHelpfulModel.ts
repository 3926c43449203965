import { config } from '@/config';
import { send } from '@/lib/api';
import { Model } from '@/lib/framework';
import { LOCATION } from '../../shared/models/QuestionnaireModel';

const address = `${config.urls.kibblewiseBase}/questionnaire/helpful/`;

/** An owner's vote on whether the suggested foods were helpful. Each questionnaire has one vote. */
export class KibblewiseHelpfulModel extends Model {
  override url = (): string => `${address}${LOCATION}/`;

  static get isMarked(): boolean {
    return (
      sessionStorage.getItem('helpfulMarkedQuestionnaireId') === sessionStorage.getItem('questionnaireId')
    );
  }

  markAsHelpful(): void {
    this.vote(1);
  }

  markAsUnhelpful(message = ''): void {
    this.vote(0, message);
  }

  private vote(is_helpful: 0 | 1, message = ''): void {
    const questionnaire_answer = sessionStorage.getItem('questionnaireId') ?? '';
    // The owner has already been thanked, so a failed vote without a message isn't reported.
    const options = { json: false, quiet: !message };
    send(address, { is_helpful, message, questionnaire_answer }, options).catch(() => {});
    sessionStorage.setItem('helpfulMarkedQuestionnaireId', questionnaire_answer);
  }
}

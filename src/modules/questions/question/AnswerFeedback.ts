import { api } from '@/lib/api';
import { type Attributes, View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import type { Question } from '@/models/question';
import { ErrorManager } from '@/util/ErrorManager';
import { NotHelpfulModal } from '@/views/NotHelpfulModal';
import answerRatingPartial from './answerRatingPartial.html?template';
import { HelpfulModal } from './dialogs/HelpfulModal';

type Vote = 0 | 1;

const answerOf = ({ currentTarget }: JQuery.TriggeredEvent) =>
  Number((currentTarget as HTMLElement).dataset.id);

/** The votes on whether an answer was helpful. `el` is the whole page of the question, because each answer has votes. */
export class AnswerFeedback extends View<Question> {
  /** The ids of the answers whose vote is being sent. */
  private sending = new Set<number>();
  /** The dialogs by the id of the answer. After a failure, the same one opens again with the typed reason. */
  private dialogs = new Map<number, NotHelpfulModal>();

  override preinitialize(): void {
    this.events = {
      'click .e-mark-as-helpful': this.markAsHelpful,
      'click .e-mark-as-not-helpful': this.showNotHelpfulModal,
    };
  }

  markAsHelpful(event: JQuery.TriggeredEvent): void {
    const id = answerOf(event);
    const answer = this.model.get('answers').find((one: Attributes) => one.id === id);
    this.showHelpfulModal(event, answer);
    this.sendHelpful(id, 1, '');
  }

  showHelpfulModal(_event: JQuery.TriggeredEvent, { id, expert }: Attributes): void {
    new HelpfulModal({ expert: expert.user, onHide: () => this.focusVotes(id) }).show();
  }

  showNotHelpfulModal(event: JQuery.TriggeredEvent): void {
    const id = answerOf(event);
    const dialog =
      this.dialogs.get(id) ??
      new NotHelpfulModal({
        title: t('question.nothelpfulanswer-modal.title'),
        onSend: (reason) => this.markAsNotHelpful(id, reason) && dialog.hide(),
        onHide: () => this.focusVotes(id),
      });
    this.dialogs.set(id, dialog.show());
  }

  /** Returns false if the reason is missing. The dialog then stays open. */
  markAsNotHelpful(id: number, reason: string): boolean {
    ErrorManager.clearErrors();
    if (reason.trim()) this.sendHelpful(id, 0, reason);
    else ErrorManager.renderModalError(t('question.nothelpfulanswer-modal.reason'));
    return !!reason.trim();
  }

  async sendHelpful(answerId: number, helpful: Vote, message: string): Promise<void> {
    if (this.sending.has(answerId)) return;
    this.sending.add(answerId);
    try {
      const address = api`/api/forum/answers/${answerId}/helpful/${helpful}.json`;
      const { data } = await this.when(
        whileLoading(this.model.sendTo<{ data: Attributes }>(address, { message })),
      );
      this.ratingOf(answerId).html(
        answerRatingPartial({ id: answerId, helpful: data.helpful, helpfulforme: helpful }),
      );
      if (document.activeElement === document.body) this.focusVotes(answerId);
    } catch {
      // The buttons stay on the page, so that readers can try again.
    } finally {
      this.sending.delete(answerId);
    }
  }

  private ratingOf(answerId: number): JQuery {
    return this.$(`.e-answer-rating[data-id="${answerId}"]`);
  }

  /** Moves the focus to an answer's votes after the focused element has disappeared, such as a button of a dialog. */
  private focusVotes(answerId: number): void {
    this.ratingOf(answerId).find('.questionDetail__feedback__info').trigger('focus');
  }
}

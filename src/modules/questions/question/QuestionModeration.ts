import $ from 'jquery';
import { api } from '@/lib/api';
import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import type { Question } from '@/models/question';
import { ErrorManager } from '@/util/ErrorManager';
import { ConfirmModal } from '@/views/ConfirmModal';
import { succeeds } from '@/views/forms';
import moderation from './dialogs/moderation.html?template';

/** The actions of experts other than answering. `el` is the whole page of the question, which contains their buttons. */
export class QuestionModeration extends View<Question> {
  override preinitialize(): void {
    this.events = {
      'click .e-agree-button': this.agreeAnswer,
      'click .e-mark-as-unintelligible': this.showUnintelligibleQuestionModal,
      'click .content__flag': this.showInappropriateImageModal,
    };
  }

  /** Agrees with the answer of another expert, or takes that back. */
  async agreeAnswer({ currentTarget }: JQuery.TriggeredEvent): Promise<void> {
    const button = $(currentTarget).prop('disabled', true);
    if (await this.change(api`/api/forum/answers/${button.data('id')}/agree.json`)) {
      const hasAgreed = button.toggleClass('active').hasClass('active');
      button.find('span').text(t(hasAgreed ? 'question.listitem.agreed' : 'question.listitem.agreedwith'));
    } else {
      // Maybe only the response got lost. The fresh question shows the right text on the button.
      this.model.fetch({ cache: false });
    }
    button.prop('disabled', false);
  }

  showUnintelligibleQuestionModal(): void {
    ConfirmModal.confirm(() => this.markAsRejected(), {
      template: moderation,
      modalId: '#expertQuestionUnintelligible',
      title: t('question.unintelligible-modal.title'),
      message: t('question.unintelligible-modal.message'),
      no: t('question.unintelligible-modal.button.no'),
      yes: t('question.unintelligible-modal.button.yes'),
    });
  }

  async markAsRejected(): Promise<void> {
    if (!(await this.change(api`/api/forum/questions/${this.model.id}/reject.json`))) return;
    ErrorManager.renderModalSuccess('The question was marked as unintelligible!');
    app.navigate('/educational-center/questions/');
  }

  showInappropriateImageModal({ currentTarget }: JQuery.TriggeredEvent): void {
    ConfirmModal.confirm(() => this.markImageAsInappropriate(currentTarget), {
      template: moderation,
      modalId: '#forum__inappropriateContent',
      title: t('question.photo.inappropriate-modal.title'),
      message: t('question.photo.inappropriate-modal.message'),
      no: t('question.photo.inappropriate-modal.button.no'),
      yes: t('question.photo.inappropriate-modal.button.yes'),
    });
  }

  async markImageAsInappropriate(flag: HTMLElement): Promise<void> {
    const address = api`/api/forum/questions/${this.model.id}/images/${flag.dataset.id}/inappropriate.json`;
    if (!(await this.change(address))) return;
    const photo = $(flag).closest('li');
    (photo.siblings().length ? photo : photo.closest('.module__attachedMedia')).remove();
    ErrorManager.renderModalSuccess('The image was marked as inappropriate!');
  }

  private change(address: string): Promise<boolean> {
    return succeeds(this, this.model.sendTo(address, {}, { method: 'GET' }));
  }
}

import autosize from 'autosize';
import { Brindlo } from '@/brindlo';
import { MINUTE } from '@/lib/durations';
import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import type { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { isRefused } from '@/lib/requests';
import type { Question } from '@/models/question';
import { AnswerModel } from '@/modules/questions/shared/models/AnswerModel';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { ErrorManager } from '@/util/ErrorManager';
import { LoggerManager } from '@/util/LoggerManager';
import { UserManager } from '@/util/UserManager';
import { FormError, sendForm } from '@/views/forms';
import { TextareaInputView } from '@/views/textareaInputView';
import form from './answerForm.html?template';
import { LockExpiredModal } from './lockDialogs';
import lockExplanation from './lockExplanation.html?template';
import './answerForm.scss';

interface QuestionPageView extends PageView<Question> {
  /** Removes the question, and the lists that contain it, from the response cache. */
  clearCache(): void;
}

interface LockAnswer {
  meta: { code: number };
  data: { locked_expert?: { id: number } | null; locked_at: number };
}

/** Whether the question is locked for this expert, for another expert, or for nobody. */
type Lock = 'mine' | 'taken' | 'free';

const lockTime = 15 * MINUTE;

/** The storage key for the id of the question that this expert has locked last, in any tab. */
const lastLocked = 'locked_question';

/**
 * The form for an expert's answer. It locks the question for this expert for 15 minutes. If the expert continues to
 * write after that time, it locks the question again.
 *
 *     const form = this.own(new AnswerFormView({ parentView: this }));
 *     this.$('.questionDetail__expertForm').html(form.render().el);
 *     form.lock();        // when the page is drawn, and when the expert comes back to it
 *     form.clearTimers(); // when the expert leaves the page
 */
export class AnswerFormView extends View<Question> {
  private page: QuestionPageView;
  private lockState: Lock = 'free';
  private lockedAt = 0;
  private minutes = 0;
  private lockRequest?: Promise<boolean>;
  private stopCountdown?: () => void;

  constructor({ parentView }: { parentView: QuestionPageView }) {
    super({ model: parentView.model });
    this.page = parentView;
  }

  override preinitialize(): void {
    this.className = 'answerForm';
    this.events = {
      'input .e-message-textarea': this.checkTime,
      'click .e-learn-more': () =>
        new ModalComponent({ template: lockExplanation, modalId: '#forum__questionBlocked' }).show(),
      'submit form': this.sendAnswer,
    };
  }

  override render(): this {
    this.$el.html(form({ answer: sessionStorage.getItem(this.draftKey) ?? '' }));
    const counter = this.own(new TextareaInputView({ element: this.$('.e-message-el') }));
    counter.updateCounter();
    const textarea = this.$('.e-message-textarea');
    autosize(textarea);
    this.onRemove(() => autosize.destroy(textarea));
    const { locked_expert: holder } = this.model.attributes;
    this.show(holder && Number(holder.id) !== UserManager.getUserId() ? 'taken' : 'free');
    return this;
  }

  /** The storage key for the typed text, which stays after a reload, and when the expert opens another question. */
  private get draftKey(): string {
    return `answer_${this.model.id}`;
  }

  /** Locks the question for this expert. Returns false if that fails. */
  lock(): Promise<boolean> {
    this.lockRequest ??= this.requestLock().finally(() => {
      this.lockRequest = undefined;
    });
    return this.lockRequest;
  }

  private async requestLock(): Promise<boolean> {
    try {
      this.startLock(await whileLoading(this.model.lock()));
      return true;
    } catch (failure) {
      this.clearTimers();
      // Only a refusal means that another expert has locked the question. Other failures say nothing about it.
      const { status } = failure as JQueryXHR;
      this.show(isRefused(status) ? 'taken' : 'free');
      return false;
    }
  }

  private startLock({ data }: LockAnswer): void {
    this.lockedAt = data.locked_at;
    this.minutes = lockTime / MINUTE;
    localStorage.setItem(lastLocked, String(this.model.id));
    this.log('LOCKED', data, new Date(data.locked_at * 1000));
    this.show('mine');
    this.clearTimers();
    this.countDown();
    this.$('.e-message-textarea')[0]!.focus({ preventScroll: true });
  }

  clearTimers(): void {
    this.stopCountdown?.();
  }

  /** How long the lock still lasts, in seconds. */
  private get remaining(): number {
    return Math.max(this.lockedAt + lockTime - Date.now() / 1000, 0);
  }

  /** Shows the remaining minutes. `Math.min` keeps the number from rising when the device's clock is wrong. */
  private countDown(): void {
    this.minutes = Math.min(this.minutes, Math.ceil(this.remaining / MINUTE));
    this.$('.e-countdown-timer').text(this.minutes);
    if (this.minutes) this.stopCountdown = this.later(1000, () => this.countDown());
    else this.release();
  }

  /** Unlocks the question when the time is over. If the request fails, the service ends the lock by itself. */
  private async release(): Promise<void> {
    const isDone = await this.when(this.model.unlock({ quiet: true })).catch(() => false);
    if (!isDone) return;
    this.show('free');
    this.log('UNLOCKED', this.model.attributes as LockAnswer['data'], new Date());
  }

  private log(lock_status: string, { locked_expert, locked_at }: LockAnswer['data'], time: Date): void {
    const expert_id = locked_expert?.id;
    const timestamp = time.toString();
    LoggerManager.sendLog('QuestionLock', {
      question_id: this.model.id,
      expert_id,
      locked_at,
      timestamp,
      lock_status,
    });
  }

  /** Returns whether this expert has the lock. It ends after 15 minutes, or when the expert locks another question. */
  private get isMine(): boolean {
    const isLast = [null, String(this.model.id)].includes(localStorage.getItem(lastLocked));
    return this.lockState === 'mine' && this.remaining > 0 && isLast;
  }

  private async checkTime(): Promise<void> {
    sessionStorage.setItem(this.draftKey, this.text);
    if (this.isMine || this.lockRequest) return;
    if (!(await this.lock()) && this.lockState === 'taken') new LockExpiredModal().show();
  }

  private get text(): string {
    return String(this.$('.e-message-textarea').val());
  }

  private sendAnswer(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async () => {
        if (!this.isMine && !(await this.lock()))
          throw new FormError(t(this.lockState === 'taken' ? 'question.expert.locked.title' : 'http.error'));
        await new AnswerModel().send(this.model.id!, this.text);
        localStorage.removeItem(lastLocked);
        sessionStorage.removeItem(this.draftKey);
        this.$('.e-message-textarea').val('');
        this.page.clearCache();
      },
      done: () => {
        this.clearTimers();
        ErrorManager.renderModalSuccess(t('question.expert.form.sent'));
        // When the question has loaded, the page shows the answer and a new form.
        this.model.fetch({ cache: false, error: Brindlo.ajaxErrorCallback });
      },
      refused: (meta) => ErrorManager.renderErrorsInModal(meta),
    });
  }

  /** Updates everything around the text field. The typed text stays. */
  private show(state: Lock): void {
    this.lockState = state;
    const isTaken = state === 'taken';
    this.$('.answerForm__taken').prop('hidden', !isTaken);
    this.$('form').prop('hidden', isTaken && !this.text);
    this.$('.answerForm__time').html(this.timeText());
    this.page.$('.questionDetail__expertQuestionUnintelligible').prop('hidden', isTaken);
  }

  private timeText(): string {
    if (this.lockState !== 'mine') return `<strong>${t('question.expert.expire.step.two')}</strong>`;
    if (this.model.get('answers')?.length) return t('question.expert.form.labelHasAnswers');
    const countdown = t('question.expert.expire.countdown', { lockRemainingMinutes: this.minutes });
    return `${t('question.expert.expire.step.one')} <strong>${countdown}</strong>`;
  }
}

import autosize from 'autosize';
import { Brindlo } from '@/brindlo';
import { MINUTE } from '@/lib/durations';
import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import type { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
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
  /** Has the question, and the lists that show it, asked for anew. */
  clearCache(): void;
}

interface LockAnswer {
  meta: { code: number };
  data: { locked_expert?: { id: number } | null; locked_at: number };
}

/** The question is kept for this expert, for another one, or for nobody. */
type Keeping = 'mine' | 'taken' | 'free';

const lockTime = 15 * MINUTE;

/** The question that this expert locked last, in whichever tab. */
const lastLocked = 'locked_question';

/**
 * Where an expert answers. The question is kept for them for 15 minutes, and again when they write on:
 *
 *     const form = this.own(new AnswerFormView({ parentView: this }));
 *     this.$('#questionDetail__expertForm').html(form.render().el);
 *     form.lock();        // when the page was drawn, and when people return to it
 *     form.clearTimers(); // when they leave it
 */
export class AnswerFormView extends View<Question> {
  private page: QuestionPageView;
  private keeping: Keeping = 'free';
  private lockedAt = 0;
  private minutes = 0;
  private asking?: Promise<boolean>;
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
    this.$el.html(form({ answer: sessionStorage.getItem(this.draft) ?? '' }));
    const counter = this.own(new TextareaInputView({ element: this.$('.e-message-el') }));
    counter.updateCounter();
    const textarea = this.$('.e-message-textarea');
    autosize(textarea);
    this.onRemove(() => autosize.destroy(textarea));
    const { locked_expert: holder } = this.model.attributes;
    this.show(holder && Number(holder.id) !== UserManager.getUserId() ? 'taken' : 'free');
    return this;
  }

  /** What was typed outlives a new drawing, a reload and the way to another question. */
  private get draft(): string {
    return `answer_${this.model.id}`;
  }

  /** Asks for the question. False when it can't be had: the form says so, and what was typed stays. */
  lock(): Promise<boolean> {
    this.asking ??= this.askForLock().finally(() => {
      this.asking = undefined;
    });
    return this.asking;
  }

  private async askForLock(): Promise<boolean> {
    try {
      this.startLock(await whileLoading(this.model.lock()));
      return true;
    } catch (failure) {
      this.clearTimers();
      // Whoever gets no answer isn't told that another expert was quicker.
      const { status } = failure as JQueryXHR;
      this.show(status >= 400 && status < 500 ? 'taken' : 'free');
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

  /** In seconds. */
  private get remaining(): number {
    return Math.max(this.lockedAt + lockTime - Date.now() / 1000, 0);
  }

  /** The number never rises, also where the device's clock is slow. */
  private countDown(): void {
    this.minutes = Math.min(this.minutes, Math.ceil(this.remaining / MINUTE));
    this.$('.e-countdown-timer').text(this.minutes);
    if (this.minutes) this.stopCountdown = this.later(1000, () => this.countDown());
    else this.release();
  }

  /** Without an answer the service ends it by itself. */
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

  /** Whether nobody else can be answering now: not once the time is up, or another question was taken since. */
  private get isMine(): boolean {
    const isLast = [null, String(this.model.id)].includes(localStorage.getItem(lastLocked));
    return this.keeping === 'mine' && this.remaining > 0 && isLast;
  }

  private async checkTime(): Promise<void> {
    sessionStorage.setItem(this.draft, this.text);
    if (this.isMine || this.asking) return;
    if (!(await this.lock()) && this.keeping === 'taken') new LockExpiredModal().show();
  }

  private get text(): string {
    return String(this.$('.e-message-textarea').val());
  }

  private sendAnswer(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async () => {
        if (!this.isMine && !(await this.lock()))
          throw new FormError(t(this.keeping === 'taken' ? 'question.expert.locked.title' : 'http.error'));
        await new AnswerModel().send(this.model.id!, this.text);
        localStorage.removeItem(lastLocked);
        sessionStorage.removeItem(this.draft);
        this.$('.e-message-textarea').val('');
        this.page.clearCache();
      },
      done: () => {
        this.clearTimers();
        ErrorManager.renderModalSuccess(t('question.expert.form.sent'));
        // The page draws itself with the answer, and a new form.
        this.model.fetch({ cache: false, error: Brindlo.ajaxErrorCallback });
      },
      refused: (meta) => ErrorManager.renderErrorsInModal(meta),
    });
  }

  /** Only what is said around the text changes, never the text. */
  private show(keeping: Keeping): void {
    this.keeping = keeping;
    const isTaken = keeping === 'taken';
    this.$('.answerForm__taken').prop('hidden', !isTaken);
    this.$('form').prop('hidden', isTaken && !this.text);
    this.$('.answerForm__time').html(this.timeText());
    this.page.$('.questionDetail__expertQuestionUnintelligible').prop('hidden', isTaken);
  }

  private timeText(): string {
    if (this.keeping !== 'mine') return `<strong>${t('question.expert.expire.step.two')}</strong>`;
    if (this.model.get('answers')?.length) return t('question.expert.form.labelHasAnswers');
    const countdown = t('question.expert.expire.countdown', { lockRemainingMinutes: this.minutes });
    return `${t('question.expert.expire.step.one')} <strong>${countdown}</strong>`;
  }
}

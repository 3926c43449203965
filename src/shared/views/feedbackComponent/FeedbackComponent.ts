import { type FetchOptions, View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { withCommas } from '@/lib/utilities';
import { NotHelpfulModal, type NotHelpfulTexts } from '@/views/NotHelpfulModal';
import {
  HelpfulModalComponent,
  type SharedResult,
} from './components/helpfulModalComponent/HelpfulModalComponent';
import template from './feedback.html?template';
import './feedback.scss';

/** Loads and saves the votes on a tool's result. */
export interface Votes {
  fetch(options: FetchOptions): PromiseLike<unknown>;
  /** After `fetch`, `helpful` or `helpful_count` is the number of people who found the result helpful. */
  get(name: string): number | undefined;
  markAsHelpful(): unknown;
  markAsUnhelpful(reason: string): unknown;
}

export interface FeedbackOptions extends SharedResult {
  el: HTMLElement | JQuery;
  model: Votes;
  /** True when people have voted on this result before. They see the thanks at once, and no buttons. */
  isMarked?: boolean;
}

/** Asks whether a tool's result was helpful. People can answer once. */
export class FeedbackComponent extends View {
  protected count = 0;
  private options: FeedbackOptions;

  constructor(options: FeedbackOptions) {
    super({ el: options.el });
    this.options = options;
    this.load();
  }

  override preinitialize(): void {
    this.events = {
      'click .e-mark-as-helpful': this.markAsHelpful,
      'click .e-mark-as-not-helpful': this.askForReason,
    };
  }

  private async load(): Promise<void> {
    const { model, isMarked } = this.options;
    try {
      await this.when(model.fetch({}));
    } catch {
      // If the number of votes can't be loaded, the question isn't shown. The result itself doesn't need it.
      return;
    }
    this.count = model.get('helpful') || model.get('helpful_count') || 0;
    this.$el.html(template({ countLine: this.countLine(this.count) }));
    if (isMarked) this.finish(this.count);
  }

  protected countLine(count: number): string {
    return t('shared.feedback.wasHelpful.petCount', { num_parents: withCommas(count), smart_count: count });
  }

  private markAsHelpful(): void {
    const { model, shareName, shareUrl, onShare } = this.options;
    model.markAsHelpful();
    new HelpfulModalComponent({ shareName, shareUrl, onShare, onHide: () => this.keepFocus() }).show();
    this.finish(this.count + 1);
  }

  private askForReason(): void {
    const dialog = new NotHelpfulModal({
      ...this.reasonTexts(),
      onSend: (reason) => {
        this.options.model.markAsUnhelpful(reason);
        this.finish(this.count);
        dialog.hide();
      },
      onHide: () => this.keepFocus(),
    }).show();
  }

  protected reasonTexts(): NotHelpfulTexts {
    return { title: t('article.nothelpfularticle-modal.title') };
  }

  /** Replaces the question with a thank-you. It doesn't wait until the vote has been saved. */
  protected finish(count: number): void {
    this.$('.feedbackBlock__count').text(this.countLine(count));
    this.$('h2').text(t('shared.feedback.finished.thankyou'));
    this.$('.feedbackBlock__text').text(t('shared.feedback.finished'));
    this.$('.btns').remove();
  }

  /** Sets the focus after a dialog has closed, if the button that had the focus before has been removed. */
  private keepFocus(): void {
    if (document.activeElement === document.body) this.goOn();
  }

  /** Moves the focus to the place where people continue after their vote. */
  protected goOn(): void {
    this.$('.feedbackBlock').trigger('focus');
  }
}

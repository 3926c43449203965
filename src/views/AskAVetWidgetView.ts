import { View } from '@/lib/framework';
import { TextareaInputView } from '@/views/textareaInputView';

interface Options {
  el: HTMLElement | JQuery;
  /** The page and the campaign that a question comes from. */
  medium: string;
  campaign: string;
  source?: string;
}

/** The question box inside a page's content: hands its text to the new-question page. */
export class AskAVetWidgetView extends View {
  private origin: string;

  constructor({ el, source = 'brindlo', medium, campaign }: Options) {
    super({ el });
    this.origin = `utm_source=${source}&utm_medium=${medium}&utm_campaign=${campaign}`;
    this.own(new TextareaInputView({ element: this.el }));
  }

  override preinitialize(): void {
    this.events = { 'click .e-get-your-answer': 'sendQuestion' };
  }

  sendQuestion(event: JQuery.Event): void {
    event.preventDefault();
    const question = this.$('.e-message-textarea').val();
    if (!question) return;
    app.navigate(`/question/new/?${this.origin}&question=${encodeURIComponent(String(question))}`, {
      trigger: true,
    });
  }
}

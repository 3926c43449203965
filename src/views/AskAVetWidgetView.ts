import { View } from '@/lib/framework';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { UrlManager } from '@/util/UrlManager';
import { TextareaInputView } from '@/views/textareaInputView';

interface Options {
  el: HTMLElement | JQuery;
  /** For analytics: the place of the box, such as "404-page-widget", and the name of the campaign. */
  medium: string;
  campaign: string;
  source?: string;
}

/**
 * The box for asking a vet in the content of a page. It opens the page for new questions, with the text from the box.
 */
export class AskAVetWidgetView extends View {
  private origin: Record<string, string>;

  constructor({ el, source = 'brindlo', medium, campaign }: Options) {
    super({ el });
    this.origin = { utm_source: source, utm_medium: medium, utm_campaign: campaign };
    this.own(new TextareaInputView({ element: this.el }));
  }

  override preinitialize(): void {
    this.events = { 'click .e-get-your-answer': this.sendQuestion };
  }

  sendQuestion(event: JQuery.Event): void {
    event.preventDefault();
    AnalyticsManager.trackEvent({ name: 'Get Your Answer', category: 'Raz i Zoz', value: 2 });
    const field = this.$('.e-message-textarea');
    const question = String(field.val());
    if (!question) {
      field.trigger('focus');
      return;
    }
    const address = UrlManager.addParamsToUrl('/question/new/', { ...this.origin, question });
    app.navigate(address);
  }
}

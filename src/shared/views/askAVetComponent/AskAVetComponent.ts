import $ from 'jquery';
import askAVetWidget from '@/templates/widgets/askAVetWidget.html?template';
import { AskAVetWidgetView } from '@/views/AskAVetWidgetView';

interface Options {
  el: HTMLElement | JQuery;
  source?: string;
  medium?: string;
  campaign?: string;
  texts: Record<`askAVet${'Title' | 'Subtitle' | 'Placeholder' | 'ConfirmButton'}`, string>;
}

/** The box for asking a vet on the result page of a tool. The tool passes its own texts. */
export class AskAVetComponent extends AskAVetWidgetView {
  constructor({ el, source, medium = '', campaign = '', texts }: Options) {
    const content = askAVetWidget({
      title: texts.askAVetTitle,
      description: texts.askAVetSubtitle,
      placeholder: texts.askAVetPlaceholder,
      button: texts.askAVetConfirmButton,
    });
    super({ el: $(el).html(content), source, medium, campaign });
  }
}

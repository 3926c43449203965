import { ViewWith } from '@/lib/framework';
import template from './questionnaireOptionList.html?template';

export interface QuestionnaireOption<Value = number | string> {
  value: Value;
  option_label: string;
  option_subtitle?: string;
  /** The picture's path below the assets. */
  icon?: string;
  /** What the picture shows, where the label doesn't say it. */
  icon_text?: string;
}

interface Options<Value> {
  el: HTMLElement | JQuery;
  options: QuestionnaireOption<Value>[];
  /** What was answered before. */
  answer?: Value;
  onOptionClick?(value: Value): void;
}

/** Asks for one of a few answers. A tap answers, also one on the answer that is chosen already. */
export class QuestionnaireOptionListComponent<Value = number | string> extends ViewWith<Options<Value>> {
  private chosen: Value | null = null;

  override preinitialize(): void {
    this.events = { 'click .e-select': this.choose };
  }

  override render(): this {
    const { options, answer = null } = this.options;
    this.chosen = answer;
    this.$el.html(template({ options, answer }));
    return this;
  }

  private choose({ currentTarget }: JQuery.TriggeredEvent): void {
    const tiles = this.$('.e-select').removeClass('active').attr('aria-pressed', 'false');
    tiles.filter(currentTarget).addClass('active').attr('aria-pressed', 'true');
    this.chosen = this.options.options[tiles.index(currentTarget)]!.value;
    this.options.onOptionClick?.(this.chosen);
  }

  getSelectedOption(): Value | null {
    return this.chosen;
  }

  isValid(): boolean {
    return this.chosen !== null;
  }
}

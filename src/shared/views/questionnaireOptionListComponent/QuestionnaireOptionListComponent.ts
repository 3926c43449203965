import { ViewWith } from '@/lib/framework';
import template from './questionnaireOptionList.html?template';

export interface QuestionnaireOption<Value = number | string> {
  value: Value;
  option_label: string;
  option_subtitle?: string;
  /** The path of the picture, without `assets_url`. */
  icon?: string;
  /** A description of the picture, if the label doesn't describe it. */
  icon_text?: string;
}

interface Options<Value> {
  el: HTMLElement | JQuery;
  options: QuestionnaireOption<Value>[];
  /** The earlier answer. It is selected at first. */
  answer?: Value;
  onOptionClick?(value: Value): void;
}

/**
 * Lets people choose one of a few answers. `onOptionClick` usually opens the next question, so a click on the selected
 * answer calls it, too.
 */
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

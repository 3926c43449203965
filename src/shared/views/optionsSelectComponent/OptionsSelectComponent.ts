import { View } from '@/lib/framework';
import template from './optionsSelect.html?template';

interface Options {
  el: HTMLElement | JQuery;
  options: { value: number | string; name: number | string }[];
  /** The text of the first entry. People can't select this entry. */
  blank: string;
}

/** Fills a select element with `options`. After every `render()`, no option is selected. */
export class OptionsSelectComponent extends View {
  options: Options['options'];
  private blank: string;

  constructor({ el, options, blank }: Options) {
    super({ el });
    this.options = options;
    this.blank = blank;
  }

  override render(): this {
    this.$el.html(template({ options: this.options, blank: this.blank }));
    return this;
  }
}

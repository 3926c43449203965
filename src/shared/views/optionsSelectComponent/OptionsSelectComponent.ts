import { View } from '@/lib/framework';
import template from './optionsSelect.html?template';

interface Options {
  el: HTMLElement | JQuery;
  options: { value: number | string; name: number | string }[];
  /** The text of the first entry, which nobody can choose. */
  blank: string;
}

/** Fills a select; drawn again, with other `options` too, it returns to its blank entry and has no value. */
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

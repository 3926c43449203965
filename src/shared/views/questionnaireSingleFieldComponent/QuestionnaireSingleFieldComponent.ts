import { ViewWith } from '@/lib/framework';

interface Options {
  el: HTMLElement | JQuery;
  minTextSize: number;
  maxTextSize: number;
  /** The text that the field contains at first. */
  value?: string;
  onFieldChange?(event: JQuery.TriggeredEvent): void;
}

/** Asks for a name. */
export class QuestionnaireSingleFieldComponent extends ViewWith<Options> {
  override preinitialize(): void {
    this.template = () =>
      '<input class="e-input-field" placeholder="Name" aria-label="Name" autocomplete="off">';
    this.events = {
      'input .e-input-field': (event: JQuery.TriggeredEvent) => this.options.onFieldChange?.(event),
    };
  }

  override render(): this {
    super.render();
    this.$('input').val(this.options.value ?? '');
    return this;
  }

  getFieldValue(): { value: string } {
    return { value: String(this.$('.e-input-field').val()) };
  }

  isValid(): boolean {
    const { length } = this.getFieldValue().value;
    return length >= this.options.minTextSize && length <= this.options.maxTextSize;
  }
}

import { View } from '@/lib/framework';
import type { QuestionSection } from '../../../shared/collections/QuestionCollection';
import template from './multiselectOptionList.html?template';

interface Options {
  el: HTMLElement | JQuery;
  currentQuestionId: number;
  options: QuestionSection[];
  /** The earlier answer: for each section one key, or a list of keys. */
  answer: Record<QuestionSection['section'], string | string[]>;
}

const SINGLE_OPTION_SECTIONS = ['form', 'special_needs'];

/** Asks for the owner's wishes about the food, in sections. A section allows one choice or any number. */
export class MultiselectOptionListComponent extends View {
  private sections: QuestionSection[];

  constructor({ el, currentQuestionId, options, answer }: Options) {
    super({ el });
    this.sections = options;
    const phrases = `kibblewise.questions.question${currentQuestionId}.options`;
    this.$el.html(template({ sections: options, phrases, answer }));
    this.$('input:checked').trigger('change');
  }

  override preinitialize(): void {
    this.events = { 'change input': this.choose };
  }

  /** In a section that allows one choice, disables the other options until that choice is removed. */
  private choose({ currentTarget }: JQuery.TriggeredEvent): void {
    const { name, checked } = currentTarget as HTMLInputElement;
    if (SINGLE_OPTION_SECTIONS.includes(name))
      this.$(`[name="${name}"]`).not(currentTarget).prop('disabled', checked);
  }

  /** Returns the chosen keys of every section, in the order in which the page shows them. */
  getAnswer(): Record<string, string[]> {
    const chosen = (name: string) =>
      (this.$(`[name="${name}"]:checked`).get() as HTMLInputElement[]).map(({ value }) => value);
    return Object.fromEntries(this.sections.map(({ section }) => [section, chosen(section)]));
  }
}

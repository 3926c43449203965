import { getLastYears, getMonthList } from '@/lib/dates';
import { ViewWith } from '@/lib/framework';
import { PhraseManager } from '@/util/PhraseManager';
import { OptionsSelectComponent } from '../optionsSelectComponent/OptionsSelectComponent';
import template from './questionnaireAgeForm.html?template';

interface Options {
  el: HTMLElement | JQuery;
  onFieldChange(event: JQuery.TriggeredEvent): void;
  /**
   * The group of texts to use, by default "questionnaire". Its texts `monthsBlank` and `yearsBlank` are the first
   * entries of the two lists.
   */
  phrases?: string;
  /** The birthday that is selected at first: "2020-05-31". The day can be missing. */
  birthday?: string;
}

/** Asks for the year and the month of a pet's birth. Months in the future can't be selected. */
export class QuestionnaireAgeFormComponent extends ViewWith<Options> {
  private months!: OptionsSelectComponent;

  override preinitialize(): void {
    this.events = {
      'change .e-age-years': this.changeYear,
      'change .e-age-months': (event: JQuery.TriggeredEvent) => this.options.onFieldChange(event),
    };
  }

  override render(): this {
    const { phrases = 'questionnaire', birthday } = this.options;
    const monthsBlank = PhraseManager.getPhrase(`${phrases}.monthsBlank`, 'no blank');
    const yearsBlank = PhraseManager.getPhrase(`${phrases}.yearsBlank`, 'no blank');
    this.$el.html(template({ monthsBlank, yearsBlank }));
    const select = (name: string, options: OptionsSelectComponent['options'], blank: string) =>
      this.own(new OptionsSelectComponent({ el: this.$(name), options, blank })).render();
    select('.e-age-years', getLastYears(40), yearsBlank);
    this.months = select('.e-age-months', getMonthList(12), monthsBlank);
    if (birthday) this.fillIn(birthday);
    return this;
  }

  private fillIn(birthday: string): void {
    const [year, month] = birthday.split('-').map(Number);
    this.$('.e-age-years').val(String(year));
    this.offerMonths();
    this.$('.e-age-months').val(String(month! - 1));
  }

  private changeYear(event: JQuery.TriggeredEvent): void {
    this.offerMonths();
    this.options.onFieldChange(event);
  }

  private offerMonths(): void {
    const now = new Date();
    const isThisYear = Number(this.$('.e-age-years').val()) === now.getFullYear();
    const count = isThisYear ? now.getMonth() + 1 : 12;
    if (count !== this.months.options.length) {
      this.months.options = getMonthList(count);
      this.months.render();
    }
  }

  /** Returns the month, from "0" for January to "11", and the year. Returns null until both are selected. */
  getFieldValue(): { month: string; year: string } | null {
    const [month, year] = [this.$('.e-age-months').val(), this.$('.e-age-years').val()];
    return month && year ? { month: String(month), year: String(year) } : null;
  }

  isValid(): boolean {
    return this.getFieldValue() !== null;
  }
}

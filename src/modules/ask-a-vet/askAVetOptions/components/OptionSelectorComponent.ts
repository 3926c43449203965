import $ from 'jquery';
import { View } from '@/lib/framework';
import type { PriceEntry } from '../models/AskAVetOptionsModel';
import cards from './optionSelector.html?template';

export type Plan = 'question' | 'consultation';

interface Options {
  el: HTMLElement | JQuery;
  /** What each plan costs. */
  prices: Record<Plan, PriceEntry>;
  hasHollenbyInsurance: boolean;
  onConfirmOption(): void;
}

/** The two plans, each with its button. */
export class OptionSelectorComponent extends View {
  private options: Options;
  private value?: Plan;

  constructor(options: Options) {
    super({ el: options.el });
    this.options = options;
  }

  override preinitialize(): void {
    this.template = cards;
    this.events = { 'click [data-plan]': this.confirm };
  }

  override render(): this {
    const { prices, hasHollenbyInsurance } = this.options;
    const priceOf = (plan: Plan) => (hasHollenbyInsurance ? 'Free' : `$${prices[plan].priceData.price}`);
    return super.render({ priceOf });
  }

  getValue(): Plan | undefined {
    return this.value;
  }

  confirm(event: JQuery.TriggeredEvent): void {
    this.value = $(event.currentTarget).data('plan');
    this.options.onConfirmOption();
  }
}

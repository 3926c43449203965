import $ from 'jquery';
import { ViewWith } from '@/lib/framework';
import type { PriceEntry } from '../models/AskAVetOptionsModel';
import cards from './optionSelector.html?template';

export type Plan = 'question' | 'consultation';

interface Options {
  el: HTMLElement | JQuery;
  prices: Record<Plan, PriceEntry>;
  hasHollenbyInsurance: boolean;
  onConfirmOption(): void;
}

/** Shows the two plans, each with its price and a button that chooses it. */
export class OptionSelectorComponent extends ViewWith<Options> {
  private value?: Plan;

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

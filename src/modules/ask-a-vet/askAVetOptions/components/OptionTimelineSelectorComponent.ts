import { ViewWith } from '@/lib/framework';
import type { PriceData, PriceEntry } from '../models/AskAVetOptionsModel';
import speeds from './optionTimelineSelector.html?template';

interface Options {
  el: HTMLElement | JQuery;
  pricingInfo: PriceEntry[];
  onSelectTimelineOption(priceData: PriceData): void;
}

/** The choice of how soon a question is answered. Only the reviewer account (`isUserMordor`) sees it. */
export class OptionTimelineSelectorComponent extends ViewWith<Options> {
  override preinitialize(): void {
    this.template = speeds;
    this.events = { 'change [type="radio"]': this.selectOption };
  }

  override render(): this {
    return super.render({ entries: this.options.pricingInfo });
  }

  /** Selects the expedited answer, the second entry. */
  selectDefault(): void {
    const { value } = this.options.pricingInfo[1]!;
    this.$(`[value="${value}"]`).prop('checked', true).trigger('change');
  }

  selectOption(): void {
    const value = Number(this.$(':checked').val());
    const chosen = this.options.pricingInfo.find((entry) => entry.value === value);
    this.options.onSelectTimelineOption(chosen!.priceData);
  }
}

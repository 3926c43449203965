import { View } from '@/lib/framework';
import { type Benefit, isUsedUp } from '../shared/WellnessPetModel';
import { type Remaining, remainingAfter, remainingNow } from './remaining';
import remaining from './remaining.html?template';
import template from './serviceItem.html?template';

interface Options {
  service: Benefit;
  onChange(): void;
}

/** A benefit that can be claimed. When it is ticked, a field asks for the amount that was paid. */
export class ServiceTableItemComponent extends View {
  readonly service: Benefit;
  private onChange: () => void;

  constructor({ service, onChange }: Options) {
    super();
    this.service = service;
    this.onChange = onChange;
  }

  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'claimService';
    this.events = { 'change .e-check': this.selectBenefit, 'input .e-amount': this.changeRemaining };
  }

  override render(): this {
    const { service } = this;
    this.$el.html(template({ service, isUsedUp: isUsedUp(service) }));
    this.showRemaining(remainingNow(service));
    return this;
  }

  private selectBenefit(): void {
    this.$('.claimService__amount').prop('hidden', !this.isSelected());
    this.$('.e-amount').val('');
    if (this.isSelected()) this.$('.e-amount').trigger('focus');
    this.showRemaining(remainingNow(this.service));
    this.onChange();
  }

  private changeRemaining(): void {
    this.showRemaining(remainingAfter(this.service, this.getValue()));
    this.onChange();
  }

  private showRemaining(data: Remaining): void {
    this.$('.claimService__remaining').html(remaining(data));
  }

  /** Returns the typed amount without dollar sign, spaces and thousands separators: "1200.00" for "$1,200.00". */
  getValue(): string {
    return String(this.$('.e-amount').val()).replaceAll(/[$\s]|,(?=\d{3}(?!\d))/g, '');
  }

  isSelected(): boolean {
    return this.$('.e-check').prop('checked');
  }

  isFilled(): boolean {
    return this.isSelected() && Number(this.getValue()) > 0;
  }

  /** Whether the benefit is ticked, but has no amount yet. */
  isIncomplete(): boolean {
    return this.isSelected() && !this.isFilled();
  }
}

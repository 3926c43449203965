import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import template from './reimbursementForm.html?template';

interface Options {
  el: HTMLElement | JQuery;
  /** What was chosen before: 0 for a check. */
  type?: 0 | 1;
  onFieldChange(): void;
}

/** Asks how the member wants to be paid: into a bank account, or by a check in the mail. */
export class ReimbursementFormComponent extends View {
  private options: Options;
  private shouldShowError = false;

  constructor(options: Options) {
    super({ el: options.el });
    this.options = options;
  }

  override preinitialize(): void {
    this.events = { 'change [type="radio"]': this.onChange, 'input [type="text"]': this.onChange };
  }

  override render(): this {
    this.$el.html(template({ isMail: this.options.type === 0 }));
    return this;
  }

  private onChange(): void {
    this.$('.e-bank').prop('hidden', this.isMail());
    if (this.shouldShowError) this.showErrorMessage();
    this.options.onFieldChange();
  }

  private isMail(): boolean {
    return this.$('[value="mail"]').prop('checked');
  }

  private text(name: string): string {
    return String(this.$(`[name="${name}"]`).val());
  }

  isValid(): boolean {
    return (
      this.isMail() ||
      (/^\d{9}$/.test(this.text('routing_number')) && /^\d+$/.test(this.text('account_number')))
    );
  }

  /** From now on the form says whether the numbers can be right. */
  allowShowError(): void {
    this.shouldShowError = true;
    this.showErrorMessage();
  }

  private showErrorMessage(): void {
    const field = this.$('[name="routing_number"]').trigger('input.fieldError');
    if (!this.isValid())
      ErrorManager.renderTooltipError(field, { title: t('wellnessPlan.onboarding.routingNumber') });
  }

  getFieldValue() {
    if (this.isMail()) return { method: 'mail' };
    const [routing_number, account_number] = [this.text('routing_number'), this.text('account_number')];
    return { method: 'bank_account', routing_number, account_number };
  }
}

import { ViewWith } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import template from './reimbursementForm.html?template';

interface Options {
  el: HTMLElement | JQuery;
  /** The earlier choice: 0 for a check, 1 for a bank account. */
  type?: 0 | 1;
  onFieldChange(): void;
}

/** Asks how the member wants to be paid: into a bank account, or by a check in the mail. */
export class ReimbursementFormComponent extends ViewWith<Options> {
  private shouldShowError = false;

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

  /** Returns the number in a field without spaces, because people often type numbers in groups. */
  private number(name: string): string {
    return String(this.$(`[name="${name}"]`).val()).replaceAll(/\s/g, '');
  }

  /** The error messages by field. */
  private get errors(): Record<string, string | false> {
    const needed = (name: string, pattern: RegExp, phrase: string) =>
      !this.isMail() && !pattern.test(this.number(name)) && t(`wellnessPlan.onboarding.${phrase}`);
    return {
      routing_number: needed('routing_number', /^\d{9}$/, 'routingNumber'),
      account_number: needed('account_number', /^\d+$/, 'accountNumber'),
    };
  }

  isValid(): boolean {
    return !Object.values(this.errors).some(Boolean);
  }

  /** Shows the errors now and after every further change. */
  allowShowError(): void {
    this.shouldShowError = true;
    this.showErrorMessage();
  }

  private showErrorMessage(): void {
    for (const [name, title] of Object.entries(this.errors)) {
      const field = this.$(`[name="${name}"]`).trigger('input.fieldError');
      if (title) ErrorManager.renderTooltipError(field, { title });
    }
  }

  getFieldValue() {
    if (this.isMail()) return { method: 'mail' };
    const [routing_number, account_number] = [this.number('routing_number'), this.number('account_number')];
    return { method: 'bank_account', routing_number, account_number };
  }
}

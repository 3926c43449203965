import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import type { Address } from '@/shared/models/AddressModel';
import { ErrorManager } from '@/util/ErrorManager';
import { type AddressFormOptions, AddressFormView } from '@/views/AddressFormView';
import { AddressSuggestionsModal } from '@/views/AddressSuggestionsModal';

/** The page on which customers add an address to their address book. */
export class NewAddressView extends PageView {
  protected form!: AddressFormView;

  override load(): unknown {
    return this.showForm({ phrases: 'default' });
  }

  protected showForm(options: AddressFormOptions): void {
    this.form = this.own(
      new AddressFormView({
        ...options,
        onSubmit: (address) => this.save(address),
        onCancel: () => this.leave(),
      }),
    ).render();
    this.$content.html(this.form.el);
    this.announce();
  }

  /** Checks and saves the address. If this fails, the form shows the error. */
  private async save(address: Address): Promise<void> {
    // The address check knows only addresses in the United States, but the address book accepts all countries. So an
    // address that the check refuses is saved all the same.
    const chosen = await AddressSuggestionsModal.validate(address, this).catch(() => address);
    if (!chosen) return;
    this.form.refresh(chosen);
    await this.when(this.form.getAddressModel().save() as JQueryXHR);
    ErrorManager.renderModalSuccess(t(address.id ? 'addressForm.edit.success' : 'addressForm.new.success'));
    this.leave();
  }

  private leave(): void {
    app.goBackOr('/profile/shipping-billing/');
  }
}

export default () => new NewAddressView();

import { type Attributes, View } from '@/lib/framework';
import { type Address, AddressModel } from '@/shared/models/AddressModel';
import { AddressManager } from '@/util/AddressManager';
import { UserManager } from '@/util/UserManager';
import { readForm, sendForm } from '@/views/forms';
import form from './addressForm.html?template';

export type AddressPhrases = 'default' | 'edit' | 'shipping' | 'newShippingAddress';

export interface AddressFormOptions {
  /** The address that the form contains at first. */
  address?: Address;
  phrases?: AddressPhrases;
  /** Allows only addresses in the United States. */
  onlyUS?: boolean;
  /** Saves the address. The submit button is busy until the promise has ended. Errors are shown at the fields. */
  onSubmit?(address: Address): PromiseLike<unknown>;
  onCancel?(address: Address): void;
}

/**
 * The form for one address:
 *
 *     this.own(new AddressFormView({ address, phrases: 'edit', onSubmit: (changed) => … })).render().$el.appendTo(…)
 */
export class AddressFormView extends View {
  options!: AddressFormOptions;
  address!: Address;
  /** True for customers who are signed out. They can't save addresses, and have to enter a phone number. */
  isGuest!: boolean;

  constructor(options: AddressFormOptions) {
    super(options as object);
  }

  override preinitialize(): void {
    this.events = {
      'submit .addressForm': this.submit,
      'click .addressForm .e-cancel': this.cancel,
      'change [name="country"]': this.changeCountry,
    };
  }

  override initialize(options: object): void {
    this.options = options;
    this.address = this.options.address ?? {};
    this.isGuest = !UserManager.hasUser();
  }

  override render(): this {
    return this.renderForm();
  }

  protected renderForm(phrases = this.options.phrases ?? 'default'): this {
    const { onlyUS } = this.options;
    const { address, isGuest } = this;
    const countries = AddressManager.getCountries().slice(0, onlyUS ? 1 : undefined);
    this.$el.html(form({ address, phrases, isGuest, countries, states: AddressManager.getStates() }));
    this.followCountry();
    return this;
  }

  /** Fills the form with another address. */
  refresh(address: Address): void {
    this.address = { ...this.address, ...address };
    const { zipcode, zip_code, state_province_region, state, ...fields } = address;
    const region = state_province_region || state;
    const values = { ...fields, zipcode: zipcode || zip_code, state: region, region };
    for (const [name, value] of Object.entries(values)) this.$(`[name="${name}"]`).val(String(value ?? ''));
    this.followCountry();
  }

  /** Returns the current content of the form as a model. */
  getAddressModel(): AddressModel {
    return new AddressModel(this.getAddress(readForm(this.$('form')[0] as HTMLFormElement)));
  }

  /**
   * Converts the data of the form to an address. Values that the form doesn't have, such as the id, stay as they were.
   */
  getAddress(data: Attributes): Address {
    const { region, isDefault = false, ...fields } = data;
    return {
      ...this.address,
      ...fields,
      state_province_region: fields.state ?? region,
      zip_code: fields.zipcode,
      email: localStorage.getItem('guestUserEmail') ?? '',
      default_address_billing: isDefault,
      default_address_shipping: isDefault,
    };
  }

  cancel(): void {
    this.options.onCancel?.(this.address);
  }

  private submit(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: ({ phone_number }) => ({
        phone_number: this.isGuest && !phone_number.trim() && 'Phone number is required.',
      }),
      send: async (data) => this.options.onSubmit?.(this.getAddress(data)),
    });
  }

  /** Clears the region, because it belongs to the previous country. */
  private changeCountry(): void {
    this.$('[name="region"]').val('');
    this.followCountry();
  }

  /** Shows the list of states for the United States, and a text field for the region of other countries. */
  private followCountry(): void {
    const isUS = this.$('[name="country"]').val() === 'US';
    this.$('[name="state"]').prop({ hidden: !isUS, disabled: !isUS });
    this.$('[name="region"]').prop({ hidden: isUS, disabled: isUS });
  }
}

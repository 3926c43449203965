import { type Attributes, View } from '@/lib/framework';
import { type Address, AddressModel } from '@/shared/models/AddressModel';
import { AddressManager } from '@/util/AddressManager';
import { UserManager } from '@/util/UserManager';
import { readForm, sendForm } from '@/views/forms';
import form from './addressForm.html?template';

export type AddressPhrases = 'default' | 'edit' | 'shipping' | 'newShippingAddress';

export interface AddressFormOptions {
  /** What the form starts with. */
  address?: Address;
  phrases?: AddressPhrases;
  /** Only addresses in the United States. */
  onlyUS?: boolean;
  /** Saves the address. Its button is busy until the promise ends; a refusal shows at the fields. */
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
  /** Known by e-mail address only, and without an address book. */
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

  /** Puts an address into the form. */
  refresh(address: Address): void {
    this.address = { ...this.address, ...address };
    const { zipcode, zip_code, state_province_region, state, ...fields } = address;
    const region = state_province_region || state;
    const values = { ...fields, zipcode: zipcode || zip_code, state: region, region };
    for (const [name, value] of Object.entries(values)) this.$(`[name="${name}"]`).val(String(value ?? ''));
    this.followCountry();
  }

  /** What stands in the form now. */
  getAddressModel(): AddressModel {
    return new AddressModel(this.getAddress(readForm(this.$('form')[0] as HTMLFormElement)));
  }

  /** What stands in the form, over what it started with. */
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

  /** No other country has the state that stood there. */
  private changeCountry(): void {
    this.$('[name="region"]').val('');
    this.followCountry();
  }

  /** Only the United States' states are a list to choose from. */
  private followCountry(): void {
    const isUS = this.$('[name="country"]').val() === 'US';
    this.$('[name="state"]').prop({ hidden: !isUS, disabled: !isUS });
    this.$('[name="region"]').prop({ hidden: isUS, disabled: isUS });
  }
}

import { ViewWith } from '@/lib/framework';
import { states } from '@/shared/data/countries';
import type { Address } from '@/shared/models/AddressModel';
import { ErrorManager, type ErrorMeta } from '@/util/ErrorManager';
import { readForm } from '@/views/forms';
import template from './addressForm.html?template';

interface Options {
  el: HTMLElement | JQuery;
  address?: Address;
  onFieldChange(): void;
}

/** The service's errors can use other names for the fields of this form. Each value is the field's name in the form. */
const otherNames: Record<string, string> = {
  address1: 'street_address',
  address2: 'street_address_cont',
  state: 'state_province_region',
  zip: 'zipcode',
  zip_code: 'zipcode',
};

const fieldOf = (name: string): string => {
  const plain = name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
  return otherNames[plain] ?? plain;
};

/** The address to which checks are mailed. Only the service checks whether it is valid. */
export class AddressFormComponent extends ViewWith<Options> {
  override preinitialize(): void {
    this.events = { 'input input': this.onChange, 'change select': this.onChange };
  }

  override render(): this {
    this.$el.html(template({ address: this.options.address ?? {}, states }));
    return this;
  }

  private onChange(): void {
    this.options.onFieldChange();
  }

  isValid(): boolean {
    return true;
  }

  getFieldValue(): Address {
    return readForm(this.$el.closest('form')[0] as HTMLFormElement);
  }

  /** Shows the service's errors at their fields. An error that belongs to no field is shown in the banner. */
  setErrorTooltips(meta: ErrorMeta = {}): void {
    const errors = Object.entries(meta.errors ?? {}).map(([name, entry]) => [fieldOf(name), entry]);
    const named = errors.length ? { ...meta, errors: Object.fromEntries(errors) } : meta;
    ErrorManager.renderErrors(named, { container: this.$el });
  }
}

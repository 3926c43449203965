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

/** Other names that the service has for a field, once they are written like_this. */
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

/** Where checks are mailed. The service checks the address. */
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

  /** At the fields; the banner has what belongs to none of them. */
  setErrorTooltips(meta: ErrorMeta = {}): void {
    const errors = Object.entries(meta.errors ?? {}).map(([name, entry]) => [fieldOf(name), entry]);
    const named = errors.length ? { ...meta, errors: Object.fromEntries(errors) } : meta;
    ErrorManager.renderErrors(named, { container: this.$el });
  }
}

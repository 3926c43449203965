import type { Attributes } from '@/lib/framework';
import { countries, states } from '@/shared/data/countries';
import { type Address, AddressModel } from '@/shared/models/AddressModel';
import { UserManager } from '@/util/UserManager';

export interface Country {
  name: string;
  country_code: string;
}

export interface State {
  state_code: string;
  name: string;
}

/** An address inside checkouts, orders and subscriptions. */
export interface CommerceAddress {
  first_name?: string;
  last_name?: string;
  street1?: string;
  street2?: string;
  city?: string;
  region_code?: string;
  postal_code?: string;
  country_code?: string;
  phone?: string;
  email?: string;
}

/** An address as the check takes it and suggests others. */
export interface CheckedAddress {
  street1?: string;
  street2?: string;
  city?: string;
  state?: string;
  zip?: string;
  country?: string;
}

/**
 * The e-commerce service's names for what our forms call otherwise; the first that has a message counts. They stand as
 * on the form, whose first wrong field gets the focus.
 */
const errorSources = {
  firstName: ['first_name'],
  lastName: ['last_name'],
  streetAddress: ['street1'],
  streetAddressCont: ['street2'],
  country: ['country_code'],
  city: ['city'],
  state: ['region_code', 'state'],
  zipCode: ['postal_code', 'zip'],
  phoneNumber: ['phone'],
  email: ['email'],
};

const read = (key: string): Address | null => JSON.parse(localStorage.getItem(key) ?? 'null');

function names(fullName = ''): Address {
  const [first_name = '', ...others] = fullName.split(' ');
  return { first_name, last_name: others.join(' ') };
}

/** The forms in which the services write an address, the addresses of this checkout, and the address forms' tables. */
export const AddressManager = {
  getCountries(): Country[] {
    return countries.map(([country_code, name]) => ({ name, country_code }));
  },

  /** The states of the United States, whichever country is asked for. */
  getStates(_country?: string): State[] {
    return states.map(([state_code, name]) => ({ state_code, name }));
  },

  /** Where the order goes, once the checkout has accepted it. */
  setShippingAddress(address: Address): void {
    localStorage.setItem('shippingAddress', JSON.stringify(address));
  },

  getShippingAddress: () => read('shippingAddress'),

  setBillingAddress(address: Address): void {
    localStorage.setItem('billingAddress', JSON.stringify(address));
  },

  getBillingAddress: () => read('billingAddress'),

  /** Puts an address into the address book, or changes the one with its `id`. */
  saveAddress(address: Address): JQueryXHR {
    return new AddressModel(address).save() as JQueryXHR;
  },

  /** For the checkout's shipping address. */
  toShippingBody(address: Address): CommerceAddress {
    return {
      ...toCommerce(address),
      phone: address.phone_number || undefined,
      email: address.email || UserManager.getUser().email || '',
    };
  },

  toCheck(address: Address): CheckedAddress {
    return {
      street1: address.street_address,
      street2: address.street_address_cont,
      city: address.city,
      state: address.state_province_region || address.state,
      zip: address.zipcode,
      country: address.country,
    };
  },

  /** What the check suggests in place of an address; who lives there stays. */
  fromSuggestion(suggestion: CheckedAddress, checked: Address): Address {
    const { first_name, last_name, email, phone_number, default_address_shipping } = checked;
    return {
      first_name,
      last_name,
      email,
      phone_number,
      default_address_shipping,
      street_address: suggestion.street1,
      street_address_cont: suggestion.street2,
      city: suggestion.city,
      state_province_region: suggestion.state,
      zipcode: suggestion.zip,
      country: suggestion.country === 'USA' ? 'US' : suggestion.country,
    };
  },

  formatCommerceBillingAddress(address: CommerceAddress): Address {
    return {
      first_name: address.first_name,
      last_name: address.last_name,
      street_address: address.street1,
      street_address_cont: address.street2,
      city: address.city,
      state_province_region: address.region_code,
      zipcode: address.postal_code,
      country: 'US',
    };
  },

  formatCardBillingAddress(card: Attributes): Address & Attributes {
    return {
      ...names(card.full_name),
      street_address: card.address_line_1,
      street_address_2: card.address_line_2,
      city: card.city,
      state_province_region: card.state_province,
      zipcode: card.postal_code,
      country: 'US',
      user: UserManager.getUser(),
    };
  },

  formatNCRBillingAddress({ FullName, BillingAddress }: Attributes): Address {
    return {
      ...names(FullName),
      street_address: BillingAddress.AddressLine1,
      street_address_cont: BillingAddress.AddressLine2,
      city: BillingAddress.City,
      state_province_region: BillingAddress.StateProvince,
      zipcode: BillingAddress.PostalCode,
      country: 'US',
    };
  },

  /** Why the e-commerce service refused an address, as `ErrorManager.renderErrors` shows it at our fields. */
  parseEcommerceErrorData({ responseJSON }: Pick<JQueryXHR, 'responseJSON'>): {
    errors: Record<string, string>;
  } {
    const answer: Record<string, unknown> = responseJSON ?? {};
    const first = (name: string) => (Array.isArray(answer[name]) ? answer[name][0] : undefined);
    const errors = Object.entries(errorSources).map(([field, sources]) => [
      field,
      sources.map(first).find(Boolean),
    ]);
    return { errors: Object.fromEntries(errors.filter(([, message]) => message)) };
  },

  /** The same refusal with its errors at our fields, for `sendForm`; one that names no field stays as it is. */
  asFieldErrors(failure: JQueryXHR): JQueryXHR | { status: number; responseJSON: object } {
    const meta = AddressManager.parseEcommerceErrorData(failure);
    const hasErrors = Object.keys(meta.errors).length > 0;
    return hasErrors ? { status: failure.status, responseJSON: { meta } } : failure;
  },
};

function toCommerce(address: Address): CommerceAddress {
  return {
    first_name: address.first_name,
    last_name: address.last_name,
    street1: address.street_address,
    street2: address.street_address_cont,
    city: address.city,
    region_code: address.state_province_region,
    postal_code: address.zipcode || address.zip_code,
    country_code: address.country,
  };
}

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

/** An address in checkouts, orders and subscriptions of the shop. */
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

/** An address as the address check of the e-commerce service expects and returns it. */
export interface CheckedAddress {
  street1?: string;
  street2?: string;
  city?: string;
  state?: string;
  zip?: string;
  country?: string;
}

/**
 * The fields of our address forms, each with the names that the e-commerce service has for it. If there are errors
 * under several of these names, the first one is shown. The fields are in the order of the form, so that the first
 * wrong field gets the focus.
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

/**
 * Converts addresses between the formats of the services, stores the addresses of the current checkout, and lists the
 * countries and states for address forms.
 */
export const AddressManager = {
  getCountries(): Country[] {
    return countries.map(([country_code, name]) => ({ name, country_code }));
  },

  /** Returns the states of the United States, also when another country is given. */
  getStates(_country?: string): State[] {
    return states.map(([state_code, name]) => ({ state_code, name }));
  },

  /** Stores the shipping address of the order. Call it when the checkout has accepted the address. */
  setShippingAddress(address: Address): void {
    localStorage.setItem('shippingAddress', JSON.stringify(address));
  },

  getShippingAddress: () => read('shippingAddress'),

  setBillingAddress(address: Address): void {
    localStorage.setItem('billingAddress', JSON.stringify(address));
  },

  getBillingAddress: () => read('billingAddress'),

  /** Adds an address to the address book, or changes the one with the same `id`. */
  saveAddress(address: Address): JQueryXHR {
    return new AddressModel(address).save() as JQueryXHR;
  },

  /** Converts an address to the format of the checkout's shipping address. */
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

  /**
   * Converts an address that the address check has suggested. The suggestion has no name and no contact data, so they
   * are copied from `checked`, the address that the customer has typed.
   */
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

  /** Converts the errors of an address that the e-commerce service refused, for `ErrorManager.renderErrors`. */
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

  /**
   * Converts a failed request to the e-commerce service, so that `sendForm` shows the errors at our fields.
   * Returns the failure unchanged if it names none of these fields.
   */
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

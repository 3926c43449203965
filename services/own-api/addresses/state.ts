import { Records } from '../../records.ts';
import { people } from '../../seeds/people.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    addresses: AddressBook;
  }
}

export const members: Members = {
  addresses: () => new AddressBook(seeds()),
};

export interface Address {
  id: number;
  owner: number;
  first_name: string;
  last_name: string;
  street_address: string;
  street_address_cont: string;
  city: string;
  state_province_region: string;
  zip_code: string;
  country: string;
  phone_number: string;
  default_address_shipping: boolean;
  default_address_billing: boolean;
}

/** The saved addresses of all accounts. */
export class AddressBook extends Records<Address> {
  of(owner: number): Address[] {
    return this.list.filter((address) => address.owner === owner);
  }

  makeDefault(chosen: Address, kind: 'shipping' | 'billing'): void {
    for (const address of this.of(chosen.owner)) address[`default_address_${kind}`] = address === chosen;
  }
}

const seeds = (): Address[] => [
  {
    id: 91,
    owner: people.emma.id,
    first_name: 'Emma',
    last_name: 'Carter',
    street_address: '1820 Juniper Lane',
    street_address_cont: 'Apt 4',
    city: 'Portland',
    state_province_region: 'OR',
    zip_code: '97201',
    country: 'US',
    phone_number: '5035550142',
    default_address_shipping: true,
    default_address_billing: true,
  },
  {
    id: 92,
    owner: people.emma.id,
    first_name: 'Ruth',
    last_name: 'Carter',
    street_address: '7 Harbor Walk',
    street_address_cont: '',
    city: 'Seattle',
    state_province_region: 'WA',
    zip_code: '98101',
    country: 'US',
    phone_number: '2065550188',
    default_address_shipping: false,
    default_address_billing: false,
  },
];

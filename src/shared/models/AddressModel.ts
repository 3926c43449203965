import { api, commerce, withToken } from '@/lib/api';
import { ApiModel } from '@/lib/framework';

/** An address as every page of the shop and the account holds it. `AddressManager` writes it as each service wants it. */
export interface Address {
  id?: number;
  first_name?: string;
  last_name?: string;
  street_address?: string;
  street_address_cont?: string;
  city?: string;
  /** The select's value; forms send it beside `state_province_region`. */
  state?: string;
  /** The code of a state of the United States, elsewhere free text. */
  state_province_region?: string;
  /** As forms send it; answers say `zip_code`. */
  zipcode?: string;
  zip_code?: string;
  country?: string;
  phone_number?: string;
  /** A guest's. */
  email?: string;
  default_address_shipping?: boolean;
  default_address_billing?: boolean;
}

/** An address of the signed-in person's address book. */
export class AddressModel extends ApiModel<Address> {
  override url = (): string =>
    withToken(this.isNew() ? api`/api/addresses.json` : api`/api/addresses/${this.id}.json`);

  override stale = (): string[] => [api`/api/addresses`];

  /** Asks the e-commerce service whether parcels arrive there; the model holds the address in the check's form. */
  takeValidation(options: Backbone.ModelSaveOptions = {}): JQueryXHR {
    return this.save({}, { ...options, url: commerce`/address/` }) as JQueryXHR;
  }
}

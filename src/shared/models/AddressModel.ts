import { api, commerce, withToken } from '@/lib/api';
import { ApiModel } from '@/lib/framework';

/** An address in the format that all pages use. `AddressManager` converts it for services with another format. */
export interface Address {
  id?: number;
  first_name?: string;
  last_name?: string;
  street_address?: string;
  street_address_cont?: string;
  city?: string;
  /** The value of the state list in a form. The form also copies it to `state_province_region`. */
  state?: string;
  /** The code of a state in the United States. For other countries, any text. */
  state_province_region?: string;
  /** The zip code from a form. In responses of the services, it is `zip_code`. */
  zipcode?: string;
  zip_code?: string;
  country?: string;
  phone_number?: string;
  /** The email address of a guest. Customers who are signed in have their email address in their account. */
  email?: string;
  default_address_shipping?: boolean;
  default_address_billing?: boolean;
}

/** An address that the signed-in customer has saved. */
export class AddressModel extends ApiModel<Address> {
  override url = (): string =>
    withToken(this.isNew() ? api`/api/addresses.json` : api`/api/addresses/${this.id}.json`);

  override stale = (): string[] => [api`/api/addresses`];

  /**
   * Asks the e-commerce service whether the address exists. Create the model from the result of
   * `AddressManager.toCheck`. Afterwards, the model contains the response of the service.
   */
  takeValidation(options: Backbone.ModelSaveOptions = {}): JQueryXHR {
    return this.save({}, { ...options, url: commerce`/address/` }) as JQueryXHR;
  }
}

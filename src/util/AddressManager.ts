import { countries, states } from '@/shared/data/countries';

export interface Country {
  name: string;
  country_code: string;
}

export interface State {
  state_code: string;
  name: string;
}

/** The address forms' shared tables. */
export const AddressManager = {
  getCountries(): Country[] {
    return countries.map(([country_code, name]) => ({ name, country_code }));
  },

  /** The states of the United States, whichever country is asked for. */
  getStates(_country?: string): State[] {
    return states.map(([state_code, name]) => ({ state_code, name }));
  },
};

import type { Template } from '@/lib/template';
import { selectCountries } from '@/shared/data/countries';
import select from './countrySelectPartial.html?template';

/** The select box of countries, for `declarePartial('countrySelect', countrySelect)`; `onlyUS` leaves one. */
export const countrySelect: Template = (data) => select({ ...data, countries: selectCountries() });

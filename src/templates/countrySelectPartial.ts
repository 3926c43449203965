import type { Template } from '@/lib/template';
import { selectCountries } from '@/shared/data/countries';
import select from './countrySelectPartial.html?template';

/** The select box of countries. With `onlyUS`, it offers only the United States. */
export const countrySelect: Template = (data) => select({ ...data, countries: selectCountries() });

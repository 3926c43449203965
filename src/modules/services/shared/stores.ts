import { config } from '@/config';
import { t } from '@/lib/phrases';
import type { PhoneEntry } from '@/views/PhoneModalView';
import poway from './poway.json';
import sanMarcos from './sanMarcos.json';

export type Store = typeof sanMarcos | typeof poway;

export { poway, sanMarcos };

/** One of the numbers of a store. */
export const phoneOf = ({ slug }: Store, index = 0): Pick<PhoneEntry, 'number' | 'display'> => ({
  number: t(`stores.${slug}.phones.${index}.number`),
  display: t(`stores.${slug}.phones.${index}.display`),
});

/** Where a map shows a store. */
export const mapOf = ({ address }: Store): string =>
  `${config.constants.MAP_SEARCH_URL}?q=${encodeURIComponent(address)}`;

/** Both stores, for the call dialog; groomers have a number of their own in San Marcos. */
export const storePhones = (sanMarcosPhone = 0): PhoneEntry[] =>
  [phoneOf(sanMarcos, sanMarcosPhone), phoneOf(poway)].map((phone, index) => {
    const { name, slug } = [sanMarcos, poway][index]!;
    return { name: `${name}, CA`, link: `locations/${slug}`, ...phone };
  });

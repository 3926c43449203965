import { config } from '@/config';
import { t } from '@/lib/phrases';
import type { PhoneEntry } from '@/views/PhoneModalView';
import poway from './poway.json';
import sanMarcos from './sanMarcos.json';

export type Store = typeof sanMarcos | typeof poway;

export { poway, sanMarcos };

/** Returns one of the phone numbers of a store. Each store has two. */
export const phoneOf = ({ slug }: Store, index = 0): Pick<PhoneEntry, 'number' | 'display'> => ({
  number: t(`stores.${slug}.phones.${index}.number`),
  display: t(`stores.${slug}.phones.${index}.display`),
});

/** Returns the address of a web page that shows the store on a map. */
export const mapOf = ({ address }: Store): string =>
  `${config.constants.MAP_SEARCH_URL}?q=${encodeURIComponent(address)}`;

/** Returns one phone number of each store. `sanMarcosPhone` is the index of the number for San Marcos. */
export const storePhones = (sanMarcosPhone = 0): PhoneEntry[] =>
  [phoneOf(sanMarcos, sanMarcosPhone), phoneOf(poway)].map((phone, index) => {
    const { name, slug } = [sanMarcos, poway][index]!;
    return { name: `${name}, CA`, link: `locations/${slug}`, ...phone };
  });

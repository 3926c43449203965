import { trackCalls } from '@/platform/callTracking';
import type { CallRequest } from '@/views/PhoneModalView';
import carousel from './carousel.html?template';
import locations from './locations.html?template';
import { type Section, SectionsView } from './SectionsView';
import { mapOf, phoneOf, poway, sanMarcos, storePhones } from './stores';

const pictures = [
  'storefront',
  'shelves',
  'vet-visit',
  'deworming',
  'bath-day',
  'combing',
  'beagle-outdoors',
  'border-collie-outdoors',
  'news-foster',
];

/**
 * The base of the pages about the stores' services. `trackCalls` replaces the phone numbers on these pages, to find out
 * from which page people call.
 */
export abstract class ServiceView extends SectionsView {
  override onPageCreate(): void {
    super.onPageCreate();
    trackCalls();
  }
}

/** Returns the data for the dialog with the stores' phone numbers. `more` adds to the defaults or replaces them. */
export const callStores = (
  page: string,
  component: string,
  more: Partial<CallRequest> = {},
): CallRequest => ({
  page,
  component,
  title: 'Give us a call at one of our locations',
  phones: storePhones(),
  ...more,
});

/** Returns the section with both stores. With `linked`, the names of the stores are links to their pages. */
export const storesSection = ({ linked = true } = {}): Section => ({
  name: 'services__locations',
  link: 'Our Locations',
  title: 'Our Locations',
  text: ['Come in with your pet on a leash or in a carrier, and look around.'],
  more: locations({
    carousel,
    pictures,
    linked,
    stores: [sanMarcos, poway].map((store) => ({ ...store, map: mapOf(store), phone: phoneOf(store) })),
  }),
});

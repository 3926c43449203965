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

/** What the services' pages share: both stores to visit and to call. */
export abstract class ServiceView extends SectionsView {
  override onPageCreate(): void {
    super.onPageCreate();
    trackCalls();
  }
}

/** The request for a call to a store; `more` adds to it what this page reports. */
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

/** The section with the stores; `linked` when it leads to their pages. */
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

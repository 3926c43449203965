import { config } from '@/config';
import { t } from '@/lib/phrases';
import carousel from '@/modules/services/shared/carousel.html?template';
import { membershipSection } from '@/modules/services/shared/membershipSection';
import type { Section } from '@/modules/services/shared/SectionsView';
import { mapOf, phoneOf, type Store } from '@/modules/services/shared/stores';
import { vetProfile } from '@/modules/services/shared/vetProfile';
import storeFacts from './storeFacts.html?template';

const { SERVICES, ENABLE_DISPLAY_LOCATION_INFO: isDetailed } = config.toggleConfig;
const { FACEBOOK_URL, HOUSE_CALL_PHONE } = config.constants;

type Points = NonNullable<Section['points']>;

interface Hours {
  title: string;
  lines: string[];
  /** Which of the store's two phone numbers is shown: 0 for the first, 1 for the second. */
  phone?: number;
}

/**
 * What a store offers: icon, title, and page below `/services/`. Entries with `isDetail` need the setting
 * ENABLE_DISPLAY_LOCATION_INFO.
 */
const offers: [icon: string, title: string, page: string, isDetail?: boolean][] = [
  ['bone', 'Vet Curated Products', '', true],
  ['stethoscope', 'Vet Services', 'vet-services'],
  ['scissors', 'Grooming', 'grooming'],
  ['sun', 'Day Care', 'day-care', true],
  ['shower', 'Dog Wash', 'grooming'],
  ['training', 'Training', 'dog-training'],
];

const offered: Points = offers
  .filter(([, , , isDetail]) => isDetailed || !isDetail)
  .map(([icon, title, page]) => ({
    icon,
    title: isDetailed && page ? `<a data-router href="/services/${page}/">${title}</a>` : title,
  }));

const departments = [
  'Pet Expertise',
  'Animal Hospital',
  'Grooming',
  'Training',
  ...(isDetailed ? ['Doggy Day Care'] : []),
  'Nutrition',
  'Supplies',
];

/** Returns the sections of a store's page. `houseCallActions` are extra buttons for booking a vet's visit at home. */
export function storeSections(store: Store, houseCallActions: Section['actions'] = []): Section[] {
  const { name, photos, dayCarePhoto, hours, dayCareHours } = store;
  const facts = {
    ...store,
    carousel,
    map: mapOf(store),
    phone: phoneOf(store, store.phone),
    photos: isDetailed ? [...photos, dayCarePhoto] : photos,
    hours: (isDetailed ? [...hours, dayCareHours] : hours).map(({ phone, ...card }: Hours) => ({
      ...card,
      phone: phone !== undefined && phoneOf(store, phone),
    })),
  };
  return [
    {
      name: 'store__heroBanner',
      title: `Total pet care is now available in your ${name} neighborhood`,
      pictures: ['storefront'],
      points: departments.map((title) => ({ icon: 'star', title })),
    },
    {
      name: 'store__generalInformation',
      link: 'Departments and Location Information',
      title: 'Departments and Location Information',
      more: storeFacts(facts),
    },
    {
      name: 'store__servicesAtLocation',
      link: `${name} Services`,
      title: store.servicesTitle,
      points: offered,
      actions: SERVICES ? [{ label: 'Book Now' }] : [],
    },
    ...(isDetailed ? [houseCalls(houseCallActions)] : []),
    {
      name: 'store__meetOurVeterinarians',
      link: 'Meet Our Vets',
      title: 'Meet Our Vets',
      more: vetProfile(store.vet),
    },
    ...(isDetailed ? [membershipSection('store__becomeAMember', 'Become a Member')] : []),
    {
      name: 'store__eventsSchedule',
      link: `${name} Events`,
      title: `${name} Events`,
      text: [
        `Check out our <a class="external-link" href="${FACEBOOK_URL}/events" rel="noopener noreferrer">Facebook page</a> for the latest events. See you soon!`,
      ],
    },
  ];
}

const houseCalls = (actions: NonNullable<Section['actions']>): Section => ({
  name: 'store__houseCalls',
  link: 'Mobile Services',
  title: 'Veterinary Housecalls',
  pictures: ['siamese-indoors'],
  text: [
    `A vet comes to your pet, with time and a full bag. Call us at <a class="e-call-housecall" href="tel:${HOUSE_CALL_PHONE}">${t('house-calls.user.phone-number')}</a>`,
  ],
  actions: [...actions, { label: 'Learn more', address: '/services/house-call-veterinarians/' }],
});

import { t } from '@/lib/phrases';
import { scrollPageTo } from '@/lib/scrolling';
import { storePhones } from '@/modules/services/shared/stores';
import { membershipSection } from '../shared/membershipSection';
import type { Section } from '../shared/SectionsView';
import { callStores, ServiceView, storesSection } from '../shared/ServiceView';
import articleCards from './articles.html?template';
import menu from './menu.html?template';
import prices from './menu.json';
import './grooming.scss';

const phrase = (name: string) => t(`shop.services.grooming.${name}`);

const articles = [
  { title: 'Bath day without drama', slug: 'bath-day-without-drama', picture: 'bath-day', helpful: 184 },
  { title: 'What a coat tells you', slug: 'a-shiny-coat', picture: 'combing', helpful: 127 },
  {
    title: 'When spring itches: allergies in dogs and cats',
    slug: 'when-spring-itches',
    picture: 'beagle-outdoors',
    helpful: 96,
  },
];

/** Returns a section with the texts whose keys contain `section`. Its button opens the dialog with phone numbers. */
const phraseSection = (name: string, section: string, pictures: string[], hasButton = true): Section => ({
  name,
  title: phrase(`${section}.title`),
  text: [phrase(`${section}.content`)],
  pictures,
  actions: hasButton ? [{ label: phrase(`${section}.button`) }] : [],
});

export class GroomingView extends ServiceView {
  override callRequest = callStores('grooming', 'book-phone-clicked', {
    name: 'Grooming',
    category: 'Click to Call',
    value: 1,
    phones: storePhones(1),
  });

  sections: Section[] = [
    phraseSection('services__heroBanner', 'hero', ['combing']),
    {
      ...phraseSection('services__ourGuarantee', 'mosaic', ['bath-day', 'combing', 'cat-and-dog']),
      link: phrase('quick-links.1'),
    },
    {
      ...phraseSection('services__wideBanner', 'wide', ['storefront'], false),
      link: phrase('quick-links.2'),
    },
    {
      ...phraseSection('services__fearFreeCertified', 'fear-free', ['siamese-indoors', 'bath-day']),
      link: phrase('quick-links.3'),
    },
    {
      name: 'services__groomingMenu',
      link: phrase('quick-links.4'),
      title: 'Grooming Salon Menu',
      text: ['What it costs depends on your pet’s size and coat. Members pay the first price.'],
      actions: [{ label: 'Book an Appointment' }],
      more: menu({ menu: prices }),
    },
    { ...storesSection(), link: phrase('quick-links.5') },
    membershipSection('services__membershipCTA', phrase('quick-links.6')),
    {
      name: 'services__groomingArticles',
      link: t('footer.education-center'),
      title: 'For the weeks between two visits',
      text: ['How to brush, bathe and trim at home.'],
      actions: [{ label: 'Dig In', address: '/educational-center/', report: 'Dig in' }],
      more: articleCards({ articles }),
    },
  ];

  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as Backbone.EventsHash),
      'click .groomingMenu summary': this.scrollToElement,
    };
  }

  /** Scrolls to the clicked price list. Opening a list closes the open one, so the clicked list may have moved. */
  scrollToElement({ currentTarget }: JQuery.TriggeredEvent): void {
    const bar = this.$('.nav__horizontalScroll__desktop').outerHeight() ?? 0;
    this.later(0, () => scrollPageTo(currentTarget, bar + 15));
  }
}

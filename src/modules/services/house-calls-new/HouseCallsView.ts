import $ from 'jquery';
import { config } from '@/config';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import { TextareaInputView } from '@/views/textareaInputView';
import { type Section, SectionsView } from '../shared/SectionsView';
import { drawServiceArea } from '../shared/serviceArea';
import { vetProfile } from '../shared/vetProfile';
import area from './area.html?template';
import content from './houseCalls.json';
import packages from './packages.html?template';
import priceList from './priceList.html?template';
import requirementForm from './requirementForm.html?template';
import storeBadges from './storeBadges.html?template';
import './houseCalls.scss';

const { HOUSE_CALL_PHONE, HOUSE_CALL_PHONE_DISPLAY, HOUSE_CALL_EMAIL } = config.constants;

const corners: [number, number][] = [
  [32.66491, -117.24145],
  [32.84047, -117.28402],
  [33.09394, -117.31492],
  [33.17961, -117.22771],
  [33.18392, -117.14738],
  [33.1526, -117.05846],
  [33.09078, -116.97091],
  [32.867, -116.91838],
  [32.62675, -117.10137],
];

const dollars = ({ price }: { price: string }) => Number(price.slice(1));
const lowest = content.packages.reduce((least, other) => (dollars(other) < dollars(least) ? other : least));

const book = { label: 'Book appointment', event: 'e-book' };

/** The page about vets who visit pets at home, with prices, a map, and a form to ask for a visit. */
export class HouseCallsView extends SectionsView {
  sections: Section[] = [
    {
      name: 'houseCalls__heroBanner',
      title: 'House Call Veterinarians',
      text: [
        'A vet who comes to you, all over greater San Diego. Call us or send an email.',
        `<a class="link" href="tel:${HOUSE_CALL_PHONE}">${HOUSE_CALL_PHONE_DISPLAY}</a>`,
      ],
      pictures: ['siamese-indoors'],
      actions: [book],
    },
    {
      name: 'houseCalls__whatAre',
      link: 'What are House Calls?',
      title: 'What are House Calls?',
      text: ['Nearly everything that a clinic does, in your living room.'],
      points: content.features,
    },
    {
      name: 'houseCalls__howItWorks',
      link: 'How it Works',
      title: 'How it Works',
      points: content.steps,
      more: requirementForm(),
    },
    {
      name: 'houseCalls__whatSetsUsApart',
      link: 'What Sets Us Apart',
      title: 'What Sets Us Apart',
      text: ['The vet has one patient: yours.'],
      prices: content.comparison,
    },
    {
      name: 'houseCalls__wellnessServices',
      link: 'Wellness Services',
      title: 'Wellness Services',
      text: [
        `You know what it costs before we come. Something isn’t on the list? Please <a href="mailto:${HOUSE_CALL_EMAIL}">contact us</a>.`,
      ],
      more: priceList(content) + packages({ ...content, lowest: lowest.price }),
    },
    {
      name: 'houseCalls__nowServingInSanDiego',
      link: 'Where We Go',
      title: 'Now Serving in San Diego',
      text: ['From Imperial Beach to San Marcos, and from the coast to the hills.'],
      actions: [book],
      more: area(),
    },
    {
      name: 'houseCalls__meetOurVets',
      link: 'Meet Our Vets',
      title: 'Meet Our Vets',
      text: ['They like living rooms.'],
      more: content.vets.map(vetProfile).join(''),
    },
    {
      name: 'houseCalls__allYourPetsInfo',
      title: 'All your pet’s information in one place',
      text: ['Visits, results and reminders are in the app, where you can also ask the vet what you forgot.'],
      more: storeBadges({ handler: 'external-link' }),
    },
  ];

  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as Backbone.EventsHash),
      'click .e-book': this.goToHowItWorksForm,
      'click .e-toggle-form': () => this.toggleRequirementForm(),
      'click .e-toggle-packages': () => this.toggle('packages'),
      'submit #house-call-form': this.requirementForm,
    };
  }

  override renderPage(): this {
    super.renderPage();
    this.own(new TextareaInputView({ element: this.$('.e-message-el') }));
    drawServiceArea(this, corners);
    return this;
  }

  goToHowItWorksForm(): void {
    this.toggleRequirementForm(true);
    this.navigationToNavLink('houseCalls__howItWorks');
  }

  toggleRequirementForm(isOpen?: boolean): void {
    this.toggle('form', isOpen);
  }

  requirementForm(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: (fields) => $.post(api`/api/housecall/appointment/book.json`, fields),
      done: () => {
        AnalyticsManager._track('House Call Veterinarian Form Sent', {
          category: 'services',
          label: 'house call veterinarians',
          value: 1,
        });
        ErrorManager.renderModalSuccess(t('house-calls.user.feedback'));
        this.toggleRequirementForm(false);
        event.target.reset();
        this.$('textarea').trigger('input');
      },
    });
  }

  /** Shows or hides the form or the list of wellness packages. Without `isOpen`, changes to the other state. */
  private toggle(part: 'form' | 'packages', isOpen?: boolean): void {
    const element = this.$(`#house-call-${part}`);
    const willOpen = isOpen ?? element.prop('hidden');
    element.prop('hidden', !willOpen);
    this.$(`.e-toggle-${part}[aria-expanded]`).attr('aria-expanded', String(willOpen));
  }
}

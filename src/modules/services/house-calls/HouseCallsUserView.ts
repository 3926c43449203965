import { config } from '@/config';
import { whenOnScreen } from '@/lib/onScreen';
import { t } from '@/lib/phrases';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { MiscManager } from '@/util/MiscManager';
import { SeoManager } from '@/util/SeoManager';
import { BookAppointmentModalView } from '@/views/sanMarcos/bookAppointmentModal';
import content from '../house-calls-new/houseCalls.json';
import priceList from '../house-calls-new/priceList.html?template';
import storeBadges from '../house-calls-new/storeBadges.html?template';
import { type Section, SectionsView } from '../shared/SectionsView';
import { drawServiceArea } from '../shared/serviceArea';
import { vetProfile } from '../shared/vetProfile';
import reviews from './reviews.html?template';

const corners: [number, number][] = [
  [32.626754, -117.10137],
  [32.664913, -117.241446],
  [32.840466, -117.284018],
  [33.093942, -117.314917],
  [33.127876, -117.104804],
  [32.977088, -116.981207],
];

const phrase = (name: string) => t(`house-calls.user.${name}`);

/** A shorter version of the page `HouseCallsView`. People book by email, by phone, or by leaving their phone number. */
export class HouseCallsUserView extends SectionsView {
  override navLinksMenu = false;

  sections: Section[] = [
    {
      name: 'houseCallsUser__hero',
      title: phrase('head.title'),
      subtitle: phrase('head.sub-title'),
      text: [phrase('phone-number')],
      pictures: ['siamese-indoors'],
      actions: [{ label: phrase('book-appointment'), event: 'e-book-by-mail' }],
    },
    { name: 'houseCallsUser__features', points: content.features },
    {
      name: 'houseCallsUser__howItWorks',
      title: phrase('features.title'),
      points: content.steps,
      actions: [{ label: phrase('features.get-care'), event: 'e-get-care' }],
    },
    { name: 'houseCallsUser__comparison', title: phrase('comparison.title'), prices: content.comparison },
    {
      name: 'houseCallsUser__services',
      title: phrase('services.title'),
      text: [
        `${phrase('services.contact')} <a href="${t('global.housecall-feedback.href')}">${phrase('services.contact-link')}</a>`,
      ],
      more: priceList(content),
    },
    {
      name: 'houseCallsUser__map',
      title: phrase('map.title'),
      text: [phrase('map.text')],
      actions: [{ label: phrase('map.book'), event: 'e-book-on-map' }],
      media: '<div class="services__map"></div>',
    },
    { name: 'houseCallsUser__reviews', title: phrase('reviews.title'), more: reviews() },
    {
      name: 'houseCallsUser__vets',
      title: phrase('meet-our-vets.title'),
      more: content.vets.map(vetProfile).join(''),
    },
    {
      name: 'houseCallsUser__app',
      title: phrase('app.title'),
      text: [phrase('app.text')],
      more: `${storeBadges({ handler: 'e-open-app-store' })}<p class="services__note">${t('global.copyright', { year: new Date().getFullYear() })}</p>`,
    },
  ];

  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as Backbone.EventsHash),
      'click .e-book-by-mail': this.bookAppointmentHeaderClicked,
      'click .e-get-care': () => this.showBookAppointmentModal('get-care-now'),
      'click .e-book-on-map': () => this.showBookAppointmentModal('book-appointment-map'),
      'click .e-open-app-store': this.openAppStore,
    };
  }

  override renderPage(): this {
    super.renderPage();
    const picture = new URL(`${assets_url}images/house-call-facebook.jpg`, config.constants.APP_URL).href;
    whenOnScreen(this.el, () => {
      SeoManager.setImage(picture);
      SeoManager.setDescription(phrase('head.sub-title'));
    });
    drawServiceArea(this, corners);
    return this;
  }

  bookAppointmentHeaderClicked(): void {
    AnalyticsManager.trackEvent({ name: 'House Calls', category: 'Email Us', value: 1 });
    AnalyticsManager.event('house-calls-user-subscribe', 'subscribed', '');
    AnalyticsManager.event('book-appointment-header', 'click', 'housecalls');
    MiscManager.openExternalLink(`mailto:${config.constants.HOUSE_CALL_EMAIL}`);
  }

  showBookAppointmentModal(dataAction: string): void {
    new BookAppointmentModalView({ pageName: 'House Calls', pageNameSlug: 'housecalls', dataAction }).show();
  }

  openAppStore(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    AnalyticsManager.event(`${event.currentTarget.dataset.action}-store`, 'click', 'housecalls');
    MiscManager.openAppStore(event.currentTarget);
  }
}

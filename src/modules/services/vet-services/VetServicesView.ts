import { config } from '@/config';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { PhoneModalView } from '@/views/PhoneModalView';
import type { Section } from '../shared/SectionsView';
import { callStores, ServiceView, storesSection } from '../shared/ServiceView';
import symptoms from './symptoms.html?template';
import content from './vetServices.json';

const [hero, whyUs, ...others] = content as Section[];
const report = { name: 'Vet', category: 'Click to Call', value: 1 };

/** The page about the animal hospitals in the stores. */
export class VetServicesView extends ServiceView {
  sections = [hero!, whyUs!, storesSection({ linked: false }), ...others];
  override callRequest = callStores('vet-services', 'book-vet-services-appointment', report);

  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as Backbone.EventsHash),
      'click .e-book-in-home': this.showModalBookInHome,
      'click .e-symptoms': this.showModalSymptoms,
    };
  }

  showModalBookInHome(): void {
    new PhoneModalView({
      ...report,
      page: 'vet-services',
      component: 'call-us',
      title: 'Call Us At',
      phone: config.constants.HOUSE_CALL_PHONE,
      displayPhone: config.constants.HOUSE_CALL_PHONE_DISPLAY,
    }).show();
  }

  showModalSymptoms(): void {
    new ModalComponent({ template: symptoms, modalId: '#vetServicesLandingPage__symptoms' }).show();
    AnalyticsManager.event('vet-services', 'symptoms-modal', '');
  }
}

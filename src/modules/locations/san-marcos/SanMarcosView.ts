import { phoneOf, sanMarcos } from '@/modules/services/shared/stores';
import { BookAppointmentModalView } from '@/views/sanMarcos/bookAppointmentModal';
import { callReport, StoreView } from '../shared/StoreView';
import { storeSections } from '../shared/storeSections';

const houseCall = { label: 'Book Appointment', event: 'e-show-book-appointment-modal' };

export class SanMarcosView extends StoreView {
  sections = storeSections(sanMarcos, [houseCall]);
  override callRequest = {
    ...callReport,
    name: 'San Marcos',
    page: 'san-marcos',
    title: 'Give us a call at our San Marcos location',
    phones: [{ name: 'San Marcos', ...phoneOf(sanMarcos, 1) }],
  };

  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as Backbone.EventsHash),
      [`click .${houseCall.event}`]: this.showModalBookAppointmentHousecallsModal,
    };
  }

  override getExtraAnalyticsProperties(): object {
    return { store_location: 'san-marcos' };
  }

  showModalBookAppointmentHousecallsModal(): void {
    new BookAppointmentModalView({
      pageName: 'San Marcos House Calls',
      pageNameSlug: 'sanmarcos-housecalls',
    }).show();
  }
}

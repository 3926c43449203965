import { SectionsView } from '@/modules/services/shared/SectionsView';
import { callHouseCalls } from '@/views/sanMarcos/bookAppointmentModal';

/** The base class of the pages that present one store each. */
export abstract class StoreView extends SectionsView {
  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as Backbone.EventsHash),
      'click .e-call-housecall': (event: JQuery.TriggeredEvent) => callHouseCalls(event),
    };
  }
}

/** The values that the call dialogs on the stores' pages send to analytics. */
export const callReport = { category: 'Click to Call', value: 1, component: 'book-grooming-appointment' };

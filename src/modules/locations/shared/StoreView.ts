import { SectionsView } from '@/modules/services/shared/SectionsView';
import { callHouseCalls } from '@/views/sanMarcos/bookAppointmentModal';

/** The page of a store. */
export abstract class StoreView extends SectionsView {
  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as Backbone.EventsHash),
      'click .e-call-housecall': (event: JQuery.TriggeredEvent) => callHouseCalls(event),
    };
  }
}

/** What the call dialogs of both stores report. */
export const callReport = { category: 'Click to Call', value: 1, component: 'book-grooming-appointment' };

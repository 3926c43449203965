import { commerce } from '@/lib/api';
import type { NavigationType, PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import {
  dropPendingAppointment,
  readPendingAppointment,
} from '@/modules/appointments/shared/pendingAppointment';
import { ChoiceStepView } from '../shared/ChoiceStepView';

/** Where? A new booking begins here; going back to this step keeps the one at hand. */
export default ({ id: pet }: PageParams, _name: string, navigationType: NavigationType) => {
  if (navigationType === 'navigate') dropPendingAppointment();
  return new ChoiceStepView({
    step: 'location',
    pet,
    title: t('appointment-location.title'),
    address: commerce`/scheduling/location/`,
    nameOf: ({ address_line1, city, state, zip }) => `${address_line1} ${city}, ${state} ${zip}`,
    chosen: readPendingAppointment().location?.id,
    missing: 'You must select a location',
    toRecord: (location) => ({ location, ...(pet && { pet }) }),
  });
};

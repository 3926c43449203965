import { commerce } from '@/lib/api';
import type { NavigationType, PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import {
  dropPendingAppointment,
  isPendingFor,
  readPendingAppointment,
} from '@/modules/appointments/shared/pendingAppointment';
import { ChoiceStepView } from '../shared/ChoiceStepView';

/**
 * The first step of a booking, in which owners select the practice to go to. It starts a new booking, except when
 * owners come back to it with Back or Forward.
 */
export default ({ id: pet }: PageParams, _name: string, navigationType: NavigationType) => {
  if (navigationType === 'navigate' || !isPendingFor(pet)) dropPendingAppointment();
  return new ChoiceStepView({
    step: 'location',
    pet,
    title: t('appointment-location.title'),
    address: commerce`/scheduling/location/`,
    nameOf: ({ address_line1, city, state, zip }) => `${address_line1} ${city}, ${state} ${zip}`,
    chosen: readPendingAppointment().location?.id,
    missing: 'You must select a location',
    toRecord: (location) => ({ location, pet }),
  });
};

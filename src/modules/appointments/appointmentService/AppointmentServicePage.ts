import { commerce } from '@/lib/api';
import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { isPendingFor, readPendingAppointment } from '@/modules/appointments/shared/pendingAppointment';
import { startOver } from '../shared/bookingSteps';
import { ChoiceStepView } from '../shared/ChoiceStepView';

/** The step of a booking in which owners select the service, such as a vaccination. */
export default ({ id: pet }: PageParams) => {
  const { location, service } = readPendingAppointment();
  if (!location || !isPendingFor(pet)) return startOver(pet);
  return new ChoiceStepView({
    step: 'service',
    pet,
    title: t('appointment-service.title'),
    address: commerce`/scheduling/item/`,
    query: { locations__id: location.id },
    nameOf: ({ name }) => name,
    description: service?.description ?? '',
    chosen: service?.id,
    missing: 'You must select a service',
    toRecord: (choice, description) => ({ service: { ...choice, description } }),
  });
};

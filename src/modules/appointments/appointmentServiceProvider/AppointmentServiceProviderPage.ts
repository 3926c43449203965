import { commerce } from '@/lib/api';
import type { PageParams } from '@/lib/PageView';
import { isPendingFor, readPendingAppointment } from '@/modules/appointments/shared/pendingAppointment';
import { startOver } from '../shared/bookingSteps';
import { ChoiceStepView } from '../shared/ChoiceStepView';

/** The step of a booking in which owners select the vet, whom the booking service calls "service partner". */
export default ({ id: pet }: PageParams) => {
  const { location, service, partner } = readPendingAppointment();
  if (!location || !service || !isPendingFor(pet)) return startOver(pet);
  return new ChoiceStepView({
    step: 'provider',
    pet,
    title: 'Select the service partner:',
    address: commerce`/scheduling/service_partner/`,
    query: { locations__id: location.id, items__id: service.id },
    nameOf: ({ first_name, last_name }) => `${first_name} ${last_name}`,
    staysChosen: true,
    chosen: partner?.id,
    missing: 'You must select a service partner',
    toRecord: ({ id, name }) => ({ partner: { id, full_name: name } }),
  });
};

import type { PageParams } from '@/lib/PageView';
import { NewAppointmentView } from './NewAppointmentView';

/** Opens the form for the expert with this `id`. Without an `id`, opens the search for experts. */
export default ({ id }: PageParams) => {
  if (id) return new NewAppointmentView(id);
  app.navigate('/search/experts/', { replace: true });
  return undefined;
};

import type { PageParams } from '@/lib/PageView';
import { NewAppointmentView } from './NewAppointmentView';

/** Without an expert, people look for one first. */
export default ({ id }: PageParams) => {
  if (id) return new NewAppointmentView(id);
  app.navigate('/search/experts/', { replace: true });
  return undefined;
};

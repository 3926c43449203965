import { UserManager } from '@/util/UserManager';
import { AppointmentContactView } from './AppointmentContactView';

export default () => {
  const practice = UserManager.getPractice();
  if (practice) return new AppointmentContactView(practice.name);
  app.navigate('/404/', { replace: true });
  return undefined;
};

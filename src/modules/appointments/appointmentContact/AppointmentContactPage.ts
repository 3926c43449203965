import type { PageModule } from '@/lib/PageView';
import { UserManager } from '@/util/UserManager';
import { AppointmentContactView } from './AppointmentContactView';

export default {
  onCreate: () => {
    const practice = UserManager.getPractice();
    if (practice) return new AppointmentContactView(practice.name).renderPage();
    app.navigate('/404/', { replace: true });
    return undefined;
  },
} satisfies PageModule;

import type { PageModule } from '@/lib/PageView';
import { NewAppointmentView } from './NewAppointmentView';

export default { onCreate: ({ id }) => new NewAppointmentView(id).renderPage() } satisfies PageModule;

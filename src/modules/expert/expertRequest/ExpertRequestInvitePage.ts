import type { PageModule } from '@/lib/PageView';
import { RequestInvitationView } from '@/views/requestInvitation';

export default {
  onCreate: () => new RequestInvitationView({ kind: 'stylers' }).renderPage(),
} satisfies PageModule;

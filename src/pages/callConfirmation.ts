import type { PageModule } from '@/lib/PageView';
import { Call } from '@/models/call';
import { CallConfirmationView } from '@/modules/consultations/payment/CallConfirmationView';

export default {
  onCreate: ({ id }) => new CallConfirmationView({ model: new Call({ id }) }).renderPage(),
} satisfies PageModule;

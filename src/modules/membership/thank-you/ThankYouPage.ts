import type { PageModule } from '@/lib/PageView';
import { MembershipThankYouView } from './MembershipThankYouView';

export default { onCreate: () => new MembershipThankYouView().renderPage() } satisfies PageModule;

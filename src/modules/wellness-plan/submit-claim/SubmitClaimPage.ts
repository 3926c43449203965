import type { PageModule } from '@/lib/PageView';
import { SubmitClaimView } from './SubmitClaimView';

export default { onCreate: () => new SubmitClaimView().renderPage() } satisfies PageModule;

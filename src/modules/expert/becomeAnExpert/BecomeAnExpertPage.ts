import type { PageModule } from '@/lib/PageView';
import { BecomeAnExpertView } from './BecomeAnExpertView';

export default { onCreate: () => new BecomeAnExpertView().renderPage() } satisfies PageModule;

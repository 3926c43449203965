import type { PageModule } from '@/lib/PageView';
import { ChooseExpertView } from './ChooseExpertView';

export default { onCreate: ({ flow }) => new ChooseExpertView(flow).renderPage() } satisfies PageModule;

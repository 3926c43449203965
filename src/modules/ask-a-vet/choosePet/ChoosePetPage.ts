import type { PageModule } from '@/lib/PageView';
import { ChoosePetView } from './ChoosePetView';

export default { onCreate: () => new ChoosePetView().renderPage() } satisfies PageModule;

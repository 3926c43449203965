import type { PageModule } from '@/lib/PageView';
import { CreatePetView } from './CreatePetView';

export default { onCreate: (params) => new CreatePetView(params).renderPage() } satisfies PageModule;

import type { PageModule } from '@/lib/PageView';
import { DogTrainingView } from './DogTrainingView';

export default { onCreate: () => new DogTrainingView().renderPage() } satisfies PageModule;

import type { PageModule } from '@/lib/PageView';
import { Breed } from '@/models/breed';
import { BreedView } from './BreedView';

export default {
  onCreate: ({ slug }) => new BreedView({ model: new Breed({ slug }) }).renderPage(),
} satisfies PageModule;

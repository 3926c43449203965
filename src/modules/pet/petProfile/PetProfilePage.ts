import type { PageModule } from '@/lib/PageView';
import { PetModel } from '@/shared/models/PetModel';
import { PetProfileView } from './PetProfileView';

export default {
  // An address without a number names no pet, rather than a new one.
  onCreate: ({ id = 0 }) => new PetProfileView({ model: new PetModel({ id }) }).renderPage(),
} satisfies PageModule;

import type { PageModule } from '@/lib/PageView';
import { PetModel } from '@/shared/models/PetModel';
import { EditPetProfileView } from './EditPetProfileView';

export default {
  // An address without a number names no pet, rather than a new one.
  onCreate: ({ id = 0 }) => new EditPetProfileView({ model: new PetModel({ id }) }).renderPage(),
} satisfies PageModule;

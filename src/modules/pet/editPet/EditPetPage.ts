import type { PageModule } from '@/lib/PageView';
import { PetModel } from '@/shared/models/PetModel';
import { EditPetProfileView } from './EditPetProfileView';

export default {
  onCreate: ({ id }) => new EditPetProfileView({ model: new PetModel({ id }) }).renderPage(),
} satisfies PageModule;

import type { PageModule } from '@/lib/PageView';
import { PetModel } from '@/shared/models/PetModel';
import { PetProfileView } from './PetProfileView';

export default {
  onCreate: ({ id }) => new PetProfileView({ model: new PetModel({ id }) }).renderPage(),

  onUpdate(this: { view?: PetProfileView }) {
    this.view?.load();
  },
} satisfies PageModule;

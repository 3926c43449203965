import type { PageModule } from '@/lib/PageView';
import { isOutdated } from '@/lib/responseCache';
import { PetModel } from '@/shared/models/PetModel';
import { PetProfileView } from './PetProfileView';

export default {
  // An address without a number names no pet, rather than a new one.
  onCreate: ({ id = 0 }) => new PetProfileView({ model: new PetModel({ id }) }).renderPage(),

  /** Shown again: what was changed meanwhile, such as a reminder just added, belongs into it. */
  onEnter(this: { view?: PetProfileView }) {
    if (this.view && isOutdated(this.view.model)) this.view.load();
  },
} satisfies PageModule;

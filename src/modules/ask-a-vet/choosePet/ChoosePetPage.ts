import type { PageModule } from '@/lib/PageView';
import { ChoosePetView } from './ChoosePetView';

export default {
  onCreate() {
    const view = new ChoosePetView().open();
    view.load();
    return view;
  },
} satisfies PageModule;

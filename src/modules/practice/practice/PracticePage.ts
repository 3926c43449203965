import type { PageModule } from '@/lib/PageView';
import { isOutdated } from '@/lib/responseCache';
import { PracticeModel } from '@/shared/models/PracticeModel';
import { PracticeView } from './PracticeView';

export default {
  onCreate: ({ id }) => new PracticeView({ model: new PracticeModel({ id }) }).renderPage(),

  /** Shown again: people may have joined it meanwhile. */
  onEnter(this: { view?: PracticeView }) {
    if (this.view && isOutdated(this.view.model)) this.view.load();
  },
} satisfies PageModule;

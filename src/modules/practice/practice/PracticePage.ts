import type { PageModule } from '@/lib/PageView';
import { PracticeModel } from '@/shared/models/PracticeModel';
import { PracticeView } from './PracticeView';

export default {
  onCreate: ({ id }) => new PracticeView({ model: new PracticeModel({ id }) }).renderPage(),
} satisfies PageModule;

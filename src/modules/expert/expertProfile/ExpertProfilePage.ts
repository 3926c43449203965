import type { PageModule } from '@/lib/PageView';
import { Styler } from '@/models/styler';
import { StylerProfileView } from './StylerProfileView';

export default {
  onCreate: ({ id }) => new StylerProfileView({ model: new Styler({ id }) }).renderPage(),
} satisfies PageModule;

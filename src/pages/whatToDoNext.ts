import type { PageModule } from '@/lib/PageView';
import { WhatToDoNextView } from '@/modules/practice/whatToDoNext/WhatToDoNextView';

export default {
  onCreate: ({ flow }) => new WhatToDoNextView({ isAfterJoin: flow === 'practice' }).renderPage(),
} satisfies PageModule;

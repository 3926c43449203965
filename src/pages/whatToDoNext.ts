import type { PageParams } from '@/lib/PageView';
import { WhatToDoNextView } from '@/modules/practice/whatToDoNext/WhatToDoNextView';

export default ({ flow }: PageParams) => new WhatToDoNextView({ isAfterJoin: flow === 'practice' });

import type { PageModule } from '@/lib/PageView';
import { Condition } from '@/models/condition';
import { ConditionView } from '@/modules/conditions/condition/ConditionView';

export default {
  onCreate: ({ petType, slug }) =>
    new ConditionView({ model: new Condition({ petType, slug }) }).renderPage(),
} satisfies PageModule;

import type { PageParams } from '@/lib/PageView';
import { Condition } from '@/models/condition';
import { ConditionView } from '@/modules/conditions/condition/ConditionView';

export default ({ petType, slug }: PageParams) =>
  new ConditionView({ model: new Condition({ petType, slug }) });

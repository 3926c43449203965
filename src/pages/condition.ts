import { Condition } from '@/models/condition';
import { ConditionView } from '@/modules/conditions/condition/ConditionView';
import { contentPage } from '@/modules/content/contentPage';

export default contentPage(
  ({ petType, slug }) => new ConditionView({ model: new Condition({ petType, slug }) }),
);

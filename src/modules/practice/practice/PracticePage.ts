import type { PageParams } from '@/lib/PageView';
import { PracticeModel } from '@/shared/models/PracticeModel';
import { PracticeView } from './PracticeView';

export default ({ id }: PageParams) => new PracticeView({ model: new PracticeModel({ id }) });

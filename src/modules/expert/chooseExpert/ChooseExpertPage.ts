import type { PageParams } from '@/lib/PageView';
import { ChooseExpertView } from './ChooseExpertView';

export default ({ flow }: PageParams) => new ChooseExpertView(flow);

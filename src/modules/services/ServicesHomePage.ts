import type { PageParams } from '@/lib/PageView';
import { ServicesHomeView } from './ServicesHomeView';

export default ({ scrollTo }: PageParams) => new ServicesHomeView(scrollTo);

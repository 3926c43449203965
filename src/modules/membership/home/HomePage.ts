import type { PageParams } from '@/lib/PageView';
import { MembershipHomeView } from './MembershipHomeView';

export default ({ sectionPlayVideo }: PageParams) => new MembershipHomeView(sectionPlayVideo);

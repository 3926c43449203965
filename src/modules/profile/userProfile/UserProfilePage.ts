import type { PageParams } from '@/lib/PageView';
import { Member } from '@/models/member';
import { UserProfileView } from './UserProfileView';

export default ({ id }: PageParams) => new UserProfileView({ model: new Member({ id }) });

import type { PageModule } from '@/lib/PageView';
import { Member } from '@/models/member';
import { UserProfileView } from './UserProfileView';

export default {
  onCreate: ({ id }) => new UserProfileView({ model: new Member({ id }) }).renderPage(),
} satisfies PageModule;

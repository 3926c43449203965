import type { PageModule } from '@/lib/PageView';
import { Member } from '@/models/member';
import { UserProfileView } from './UserProfileView';

export default {
  onCreate({ id }) {
    const view = new UserProfileView({ model: new Member({ id }) });
    view.open().load();
    return view;
  },
} satisfies PageModule;

import type { AccountKind } from '@/config';
import type { PageModule } from '@/lib/PageView';
import { Profile } from '@/models/profile';
import { EditExpertProfile } from './EditExpertProfile';
import { EditUserProfile } from './EditUserProfile';

export default {
  onCreate() {
    const kind = localStorage.getItem('kind') as AccountKind;
    const model = new Profile({ kind });
    return new (kind === 'users' ? EditUserProfile : EditExpertProfile)({ model }).renderPage();
  },
} satisfies PageModule;

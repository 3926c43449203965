import type { PageModule } from '@/lib/PageView';
import { Profile } from '@/models/profile';
import { SettingsView } from '@/modules/profile/settings/SettingsView';
import { UserManager } from '@/util/UserManager';

export default {
  onCreate() {
    const model = new Profile({ kind: UserManager.getKind() });
    return new SettingsView({ model }).renderPage();
  },
} satisfies PageModule;

import type { PageModule } from '@/lib/PageView';
import { Profile } from '@/models/profile';
import { UserManager } from '@/util/UserManager';
import { SettingsView } from '@/views/SettingsView';

export default {
  onCreate() {
    const model = new Profile({ kind: UserManager.getKind() });
    return new SettingsView({ model }).renderPage();
  },
} satisfies PageModule;

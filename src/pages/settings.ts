import type { AccountKind } from '@/config';
import type { PageModule } from '@/lib/PageView';
import { Profile } from '@/models/profile';
import { SettingsView } from '@/views/SettingsView';

export default {
  onCreate() {
    const model = new Profile({ kind: localStorage.getItem('kind') as AccountKind });
    return new SettingsView({ model }).renderPage();
  },
} satisfies PageModule;

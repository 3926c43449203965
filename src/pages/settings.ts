import type { AccountKind } from '@/config';
import { whileLoading } from '@/lib/loading';
import type { PageModule } from '@/lib/PageView';
import { Profile } from '@/models/profile';
import { SettingsView } from '@/views/SettingsView';

export default {
  onCreate() {
    const model = new Profile({ kind: localStorage.getItem('kind') as AccountKind });
    const view = new SettingsView({ model });
    whileLoading(view.open().load()).catch(() => {});
    return view;
  },
} satisfies PageModule;

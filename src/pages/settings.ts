import { Profile } from '@/models/profile';
import { SettingsView } from '@/modules/profile/settings/SettingsView';
import { UserManager } from '@/util/UserManager';

export default () => {
  const model = new Profile({ kind: UserManager.getKind() });
  return new SettingsView({ model });
};

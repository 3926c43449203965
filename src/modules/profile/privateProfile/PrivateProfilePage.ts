import { t } from '@/lib/phrases';
import { Profile } from '@/models/profile';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { ExpertPrivateProfileView } from './ExpertPrivateProfileView';
import { UserPrivateProfileView } from './UserPrivateProfileView';

export default () => {
  const kind = UserManager.getKind();
  const model = new Profile({ kind });
  explainRefusedDashboard();
  return new (kind === 'users' ? UserPrivateProfileView : ExpertPrivateProfileView)({ model });
};

/** The wellness dashboard sends owners without the plan here. */
function explainRefusedDashboard(): void {
  if (!sessionStorage.getItem('noWellnessUserError')) return;
  sessionStorage.removeItem('noWellnessUserError');
  ErrorManager.renderModalError(t('privateProfile.noWellnessPlan'));
}

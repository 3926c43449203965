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

/** Shows an error to owners without a wellness plan when the router has sent them here from the plan's dashboard. */
function explainRefusedDashboard(): void {
  if (!sessionStorage.getItem('noWellnessUserError')) return;
  sessionStorage.removeItem('noWellnessUserError');
  ErrorManager.renderModalError(t('privateProfile.noWellnessPlan'));
}

import { chosenPractice, type Practice } from '@/shared/utils/chosenPractice';
import { TokenManager } from '@/tokenmanager';
import { MenuManager } from '@/util/MenuManager';
import { UserManager } from '@/util/UserManager';

export const PracticeService = {
  /** Makes the owner belong to a practice; someone who isn't signed in joins it by the sign-in or registration. */
  async join(practice: Practice): Promise<void> {
    if (!TokenManager.tokenExists()) return chosenPractice.set(practice);
    await chosenPractice.join(practice);
    // The way on doesn't wait for the account's record.
    UserManager.reloadUser().then(MenuManager.renderMenu);
  },

  openNextSteps: (): void => void app.navigate('/what-to-do-next/?flow=practice'),
};

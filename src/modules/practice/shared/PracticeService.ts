import { chosenPractice, type Practice } from '@/shared/utils/chosenPractice';
import { TokenManager } from '@/tokenmanager';
import { MenuManager } from '@/util/MenuManager';
import { UserManager } from '@/util/UserManager';

export const PracticeService = {
  /**
   * Adds the signed-in owner to a practice. Visitors who are signed out join it later, when they sign in or register.
   */
  async join(practice: Practice): Promise<void> {
    if (!TokenManager.tokenExists()) return chosenPractice.set(practice);
    await chosenPractice.join(practice);
    // The next page opens without waiting for the new account data, which the menu needs.
    UserManager.reloadUser().then(MenuManager.renderMenu);
  },

  openNextSteps: (): void => void app.navigate('/what-to-do-next/?flow=practice'),
};

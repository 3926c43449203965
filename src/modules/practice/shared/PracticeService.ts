import { config } from '@/config';
import { api, send } from '@/lib/api';
import { TokenManager } from '@/tokenmanager';
import { MenuManager } from '@/util/MenuManager';
import { UserManager } from '@/util/UserManager';

interface Practice {
  id: number;
  name: string;
}

const key = 'practice';

/** The practice that an owner chooses to belong to. */
export const PracticeService = {
  /** The one that was chosen last, until the next steps have shown it. */
  getChosen: (): Practice | null => JSON.parse(localStorage.getItem(key) || 'null'),

  forgetChosen: (): void => localStorage.removeItem(key),

  /** Makes the owner belong to a practice. For someone without an account it is kept, and joined by the registration. */
  async join({ id, name }: Practice): Promise<void> {
    localStorage.setItem(key, JSON.stringify({ id, name }));
    if (!TokenManager.tokenExists()) return;
    const stale = [api`/api/practices/`, config.urls.pets.list];
    try {
      await send(api`/api/users/me/practices/${id}/join.json`, {}, { method: 'GET', stale });
    } catch (failure) {
      PracticeService.forgetChosen();
      throw failure;
    }
    // The way on doesn't wait for the account's record.
    Promise.resolve(UserManager.reloadUser()).then(MenuManager.renderMenu, () => {});
  },

  openNextSteps: (): void => void app.navigate('/what-to-do-next/?flow=practice'),
};

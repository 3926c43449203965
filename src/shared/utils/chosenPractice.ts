import { config } from '@/config';
import { api, send } from '@/lib/api';
import { UrlManager } from '@/util/UrlManager';

export interface Practice {
  id: number;
  name: string;
}

const key = 'practice';

/**
 * The practice that somebody has chosen to join. Visitors can choose one, too: they join it when they sign in or
 * register.
 */
export const chosenPractice = {
  /** Returns the practice, or null if none was chosen. */
  get: (): Practice | null => JSON.parse(localStorage.getItem(key) || 'null'),
  set: ({ id, name }: Practice): void => localStorage.setItem(key, JSON.stringify({ id, name })),
  forget: (): void => localStorage.removeItem(key),

  /**
   * Returns the practice that a visitor joins by signing in or registering. Visitors who have just chosen a practice
   * come from an address with "flow=practice". For all other visitors, the stored practice is removed.
   */
  ofVisitor(): Practice | null {
    if (!UrlManager.isInFlow(previousUrl, 'practice')) chosenPractice.forget();
    return chosenPractice.get();
  },

  /** Adds the signed-in owner to the practice. */
  async join(practice: Practice): Promise<void> {
    const stale = [api`/api/practices/`, config.urls.pets.list];
    chosenPractice.set(practice);
    try {
      await send(api`/api/users/me/practices/${practice.id}/join.json`, {}, { method: 'GET', stale });
    } catch (failure) {
      chosenPractice.forget();
      throw failure;
    }
  },
};

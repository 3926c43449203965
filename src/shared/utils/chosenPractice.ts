import { config } from '@/config';
import { api, send } from '@/lib/api';
import { UrlManager } from '@/util/UrlManager';

export interface Practice {
  id: number;
  name: string;
}

const key = 'practice';

/** The practice that an owner, or a visitor who is about to be one, has chosen to belong to. */
export const chosenPractice = {
  /** Until the next steps have shown it. */
  get: (): Practice | null => JSON.parse(localStorage.getItem(key) || 'null'),
  set: ({ id, name }: Practice): void => localStorage.setItem(key, JSON.stringify({ id, name })),
  forget: (): void => localStorage.removeItem(key),

  /** What someone signs in or up for; a choice that was given up on the way is forgotten. */
  ofVisitor(): Practice | null {
    if (!UrlManager.isInFlow(previousUrl, 'practice')) chosenPractice.forget();
    return chosenPractice.get();
  },

  /** Makes the signed-in owner belong to it. */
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

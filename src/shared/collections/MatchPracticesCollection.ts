import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';

/** The practices that match the signed-in owner. */
export class MatchPracticesCollection extends ApiCollection {
  override url = () => api`/api/users/me/practices/match.json`;
}

import { api } from '@/lib/api';
import { PracticesCollection } from '@/shared/collections/PracticesCollection';

/** The practices near the signed-in owner. */
export class MatchPracticesCollection extends PracticesCollection {
  override url = (): string => api`/api/users/me/practices/match.json`;
}

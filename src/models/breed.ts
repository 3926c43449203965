import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { Model } from '@/lib/framework';

export interface VoteAnswer {
  meta: { code: number };
  data: { percentage: number };
}

/** A breed of dogs or cats. Everything about it is in the attribute `data`. */
export class Breed extends Model {
  override lifetime = 5 * MINUTE;

  override url = (): string => api`/api/breeds/${this.get('slug') ?? ''}.json`;

  /** Sends a visitor's vote on whether the breed shows a certain behavior: 1 for yes, 0 for no. */
  behaviorVote(behaviorId: number | string, vote: 0 | 1): JQuery.jqXHR<VoteAnswer> {
    const address = api`/api/breeds/${this.get('data').id}/behaviorfeature/${behaviorId}/vote/${vote}.json`;
    return this.sendTo(address, {}, { method: 'GET' });
  }
}

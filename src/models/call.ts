import { api } from '@/lib/api';
import { ApiModel } from '@/lib/framework';

/** A paid consultation by phone. */
export class Call extends ApiModel {
  override url = (): string => api`/api/call/${this.id}.json`;
}

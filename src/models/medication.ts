import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { Model } from '@/lib/framework';

/** A medicine for pets. Everything about it is in the attribute `data`. */
export class Medication extends Model {
  override lifetime = 5 * MINUTE;

  override url = (): string => api`/api/medication/${this.get('slug') ?? ''}.json`;
}

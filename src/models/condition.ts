import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { Model } from '@/lib/framework';

/** A health condition of one pet type. Everything about it is in the attribute `data`. */
export class Condition extends Model {
  override lifetime = 5 * MINUTE;

  override url = (): string =>
    api`/api/petcondition/${this.get('petType') ?? ''}/${this.get('slug') ?? ''}.json`;
}

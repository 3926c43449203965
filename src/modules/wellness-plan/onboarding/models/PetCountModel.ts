import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiModel } from '@/lib/framework';

/** How many pets the plan covers: `petCount`. */
export class PetCountModel extends ApiModel<{ petCount?: number }> {
  override lifetime = 5 * DAY;

  override url = (): string => api`/api/wellness/onboarding/petcount.json`;
}

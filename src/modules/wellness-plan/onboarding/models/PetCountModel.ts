import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiModel } from '@/lib/framework';

/** The number of pets that the plan covers, as `petCount`. */
export class PetCountModel extends ApiModel<{ petCount?: number }> {
  override lifetime = 5 * DAY;

  override url = (): string => api`/api/wellness/onboarding/petcount.json`;
}

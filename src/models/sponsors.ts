import { api } from '@/lib/api';
import { HOUR } from '@/lib/durations';
import { Model } from '@/lib/framework';
import type { Sponsor } from '@/records/sponsor';

/** The sponsors of questions and articles. `data` is their list, or an object with the list in `sponsor`. */
export class Sponsors extends Model<{ data?: Sponsor[] | { sponsor: Sponsor[] } }> {
  override lifetime = HOUR;

  override url = () => api`/api/sponsors.json`;
}

import { api } from '@/lib/api';
import { HOUR } from '@/lib/durations';
import { Model } from '@/lib/framework';
import type { Sponsor } from '@/records/sponsor';

/** The sponsors as the own API answers: `data` is their list, or a record with the list as `sponsor`. */
export class Sponsors extends Model<{ data?: Sponsor[] | { sponsor: Sponsor[] } }> {
  override lifetime = HOUR;

  override url = () => api`/api/sponsors.json`;
}

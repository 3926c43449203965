import { api } from '@/lib/api';
import { HOUR } from '@/lib/durations';
import { Model } from '@/lib/framework';

/** Sponsors a question, an article or both. */
export interface Sponsor {
  name: string;
  image?: { thumbnails: { medium: string } };
  disclaimer?: string;
  show_disclaimer?: boolean;
  disclaimer_footer?: string;
  show_disclaimer_footer?: boolean;
  question?: { id: number };
  article?: { id: number };
}

/** The sponsors as the own API answers: `data` is their list, or a record with the list as `sponsor`. */
export class Sponsors extends Model<{ data?: Sponsor[] | { sponsor: Sponsor[] } }> {
  override lifetime = HOUR;

  override url = () => api`/api/sponsors.json`;
}

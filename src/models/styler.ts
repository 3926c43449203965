import { api } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { Member } from '@/models/member';

const CONTENT_CREATOR = 1;

/** The public profile of an expert. The API calls experts "stylers". */
export class Styler extends Member {
  override url = (): string => api`/api/stylers/${this.id}/profile.json`;

  override defaults(): Attributes {
    return {
      ...super.defaults(),
      total_income: 0,
      rating: 0,
      website: false,
      followers: 0,
      paypal_account: null,
      has_practice: null,
      type: null,
    };
  }

  /** Adds the fields of the nested `user` to the profile. The expert's own fields win where both exist. */
  override parse(response: Attributes): Attributes {
    const record = super.parse(response);
    return { ...record.user, ...record };
  }

  isContentCreator(): boolean {
    return this.get('type') === CONTENT_CREATOR;
  }

  override for_template(): Attributes {
    return { ...super.for_template(), isContentCreator: () => this.isContentCreator() };
  }
}

import { api } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { Avatareable } from '@/models/avatareable';

/** The public profile of a pet owner, and the base class of all other profiles. */
export class Member extends Avatareable {
  override url = (): string => api`/api/users/${this.id}/profile.json`;

  override defaults(): Attributes {
    return {
      ...super.defaults(),
      id: 0,
      first_name: '',
      last_name: '',
      password: '',
      bio: '',
      email: '',
      twitter: false,
      styles: [],
      specialties: [],
      city: '',
      country: '',
      human_country: '',
      new_thread_price: 0,
      nthreads: 0,
    };
  }
}

import { api } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { Avatareable } from '@/models/avatareable';

/** A pet owner's public profile, and the base of every profile. */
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

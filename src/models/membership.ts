import { commerce } from '@/lib/api';
import { Model } from '@/lib/framework';
import { wallet } from '@/shared/utils/cardSession';
import { UserManager } from '@/util/UserManager';

/** Returns the address of a user's memberships. Addresses of single memberships begin with it. */
export const membershipsAddress = (userId = UserManager.getUserId()): string =>
  commerce`/membership/user/${userId}/`;

/** A membership in the stores' paid program. To choose another card for its payments, save a new `Membership`. */
export class Membership extends Model {
  userId?: number;

  override url = (): string => commerce`/membership/`;
  /** After a change, the cached list of saved cards is old, too: it shows which card pays for the membership. */
  override stale = (): string[] => [membershipsAddress(this.userId), wallet];

  override initialize(): void {
    this.userId = UserManager.getUserId();
  }

  async cancel(): Promise<void> {
    const address = commerce`/membership/user/${this.userId}/membership/${this.id}/cancel/`;
    await this.sendTo(address, {}, { method: 'PUT' });
    UserManager.reloadUser();
  }
}

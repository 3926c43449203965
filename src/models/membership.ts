import { commerce } from '@/lib/api';
import { Model } from '@/lib/framework';
import { wallet } from '@/shared/utils/cardSession';
import { UserManager } from '@/util/UserManager';

/** The memberships of one owner, and all that stands below them. */
export const membershipsAddress = (userId = UserManager.getUserId()): string =>
  commerce`/membership/user/${userId}/`;

/** One in-store membership; saving a new one sets the card that pays it. */
export class Membership extends Model {
  userId?: number;

  override url = (): string => commerce`/membership/`;
  /** Also the cards: they say which one pays it. */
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

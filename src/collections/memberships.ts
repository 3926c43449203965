import { commerce } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { Collection } from '@/lib/framework';
import { Membership } from '@/models/membership';
import { UserManager } from '@/util/UserManager';

/** The signed-in owner's in-store memberships, each with the card that pays it. */
export class Memberships extends Collection<Membership> {
  override lifetime = 5 * MINUTE;

  override url = (): string => `${commerce`/membership/user/${UserManager.getUserId()}/`}?wallet_detail=true`;

  override preinitialize(): void {
    this.model = Membership;
  }
}

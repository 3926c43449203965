import { MINUTE } from '@/lib/durations';
import { Collection } from '@/lib/framework';
import { Membership, membershipsAddress } from '@/models/membership';
import { UserManager } from '@/util/UserManager';

/** The signed-in owner's memberships in the stores' paid program, each with the card that pays for it. */
export class Memberships extends Collection<Membership> {
  override lifetime = 5 * MINUTE;

  override url = (): string => `${membershipsAddress()}?wallet_detail=true`;

  override preinitialize(): void {
    this.model = Membership;
  }

  /** The owner's present membership. It still counts when its payment has failed, but not when it is canceled. */
  get held(): Membership | undefined {
    return this.find((membership) => membership.get('status') !== 'cancelled');
  }

  /** Chooses the saved card that pays for the membership from now on. */
  async payWith(wallet_card_id?: string | number): Promise<void> {
    const { first_name, last_name, email } = UserManager.getUser();
    await new Membership().save({
      wallet_card_id,
      customer_full_name: `${first_name} ${last_name}`,
      customer_email: email,
      membership_sku: this.held?.get('membership_type').sku_id,
    });
  }
}

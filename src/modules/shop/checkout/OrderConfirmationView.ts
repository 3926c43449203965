import { PageView } from '@/lib/PageView';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { UserManager } from '@/util/UserManager';
import confirmation from './confirmation.html?template';
import './confirmation.scss';

/** The page that confirms an order. It also invites customers who have not added a pet yet to do so. */
export class OrderConfirmationView extends PageView {
  constructor(private orderId: string) {
    super();
  }

  override async load(): Promise<void> {
    this.fill(confirmation({ id: this.orderId }));
    if (await this.hasPets()) return;
    this.$('.confirmation__pets').prop('hidden', false);
  }

  /**
   * Whether the customer has added a pet. Also true when the pets can't be loaded, so that nobody gets the invitation
   * by mistake.
   */
  private async hasPets(): Promise<boolean> {
    if (!UserManager.hasUser()) return false;
    const pets = new PetsCollection();
    return this.when(pets.fetch({ cache: false })).then(
      () => pets.length > 0,
      () => true,
    );
  }
}

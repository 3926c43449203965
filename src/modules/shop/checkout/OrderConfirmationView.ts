import { PageView } from '@/lib/PageView';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { UserManager } from '@/util/UserManager';
import confirmation from './confirmation.html?template';
import './confirmation.scss';

/** Thanks for an order, and invites those whom we know no pet of to tell us about one. */
export class OrderConfirmationView extends PageView {
  constructor(private orderId: string) {
    super();
  }

  override async load(): Promise<void> {
    this.fill(confirmation({ id: this.orderId }));
    if (await this.hasPets()) return;
    this.$('.confirmation__pets').prop('hidden', false);
  }

  /** Nobody is asked for a pet that we only couldn't read. */
  private async hasPets(): Promise<boolean> {
    if (!UserManager.hasUser()) return false;
    const pets = new PetsCollection();
    return this.when(pets.fetch({ cache: false })).then(
      () => pets.length > 0,
      () => true,
    );
  }
}

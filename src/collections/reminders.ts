/*
 * A kind of `PetRecords` whose `address` getter contains the reminders' path.
 */
import { PetRecords } from '@/collections/petRecords';
import { api } from '@/lib/api';

export class Reminders extends PetRecords {
  protected override get address(): string {
    return api`/api/pets/${this.id}/reminders.json`;
  }
}

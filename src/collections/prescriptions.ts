/*
 * A kind of `PetRecords` whose `address` getter contains the prescriptions' path.
 */
import { PetRecords } from '@/collections/petRecords';
import { api } from '@/lib/api';

export class Prescriptions extends PetRecords {
  protected override get address(): string {
    return api`/api/pets/${this.id}/prescriptions.json`;
  }
}

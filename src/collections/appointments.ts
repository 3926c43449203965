/*
 * A kind of `PetRecords` whose `address` getter contains the pet's `id`.
 */
import { PetRecords } from '@/collections/petRecords';
import { api } from '@/lib/api';

export class Appointments extends PetRecords {
  protected override get address(): string {
    return api`/api/pets/${this.id}/appointments.json`;
  }
}

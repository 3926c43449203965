import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';
import { Specialty } from '@/models/specialty';

export class Specialties extends ApiCollection<Specialty> {
  override url = (): string => api`/api/specialties.json`;

  override preinitialize(): void {
    this.model = Specialty;
  }
}

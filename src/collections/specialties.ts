import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import { Specialty } from '@/models/specialty';

export class Specialties extends ApiCollection<Specialty> {
  override lifetime = DAY;

  override url = (): string => api`/api/specialties.json`;

  override preinitialize(): void {
    this.model = Specialty;
  }
}

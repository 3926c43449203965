import { api } from '@/lib/api';
import { HealthRecord } from '@/models/healthRecord';

/** The results of a pet's laboratory test. */
export class Labwork extends HealthRecord {
  override url = (): string => api`/api/labwork/${this.id}.json`;
}

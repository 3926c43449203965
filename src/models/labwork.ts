import { api } from '@/lib/api';
import { HealthRecord } from '@/models/healthRecord';

/** What a laboratory found out about a pet. */
export class Labwork extends HealthRecord {
  override url = (): string => api`/api/labwork/${this.id}.json`;
}

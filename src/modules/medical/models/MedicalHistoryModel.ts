import { api } from '@/lib/api';
import { HealthRecord } from '@/models/healthRecord';

/** What a practice noted about a visit or treatment. */
export class MedicalHistory extends HealthRecord {
  override url = (): string => api`/api/medicalhistory/${this.id}.json`;
}

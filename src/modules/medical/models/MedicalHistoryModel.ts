import { api } from '@/lib/api';
import { HealthRecord } from '@/models/healthRecord';

/** A practice's note about a visit or a treatment. */
export class MedicalHistory extends HealthRecord {
  override url = (): string => api`/api/medicalhistory/${this.id}.json`;
}

import { api } from '@/lib/api';
import { HealthRecord } from '@/models/healthRecord';

/** A pet's visit at a practice, and the `reminder` that goes with it. */
export class Appointment extends HealthRecord {
  override url = (): string => api`/api/appointments/${this.id}.json`;
}

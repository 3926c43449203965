import { api } from '@/lib/api';
import { HealthRecord } from '@/models/healthRecord';

/** A pet's appointment at a practice. Its `reminder` says whether the owner is reminded of it. */
export class Appointment extends HealthRecord {
  override url = (): string => api`/api/appointments/${this.id}.json`;
}

import { api } from '@/lib/api';
import { HealthRecord } from '@/models/healthRecord';

/** A medication that a practice prescribed. */
export class Prescription extends HealthRecord {
  override url = (): string => api`/api/prescription/${this.id}.json`;

  /** Asks the practice for a refill of the medication. */
  requestRefill(note: string): JQuery.jqXHR {
    return this.sendTo(api`/api/prescription/${this.id}/refill.json`, { note });
  }
}

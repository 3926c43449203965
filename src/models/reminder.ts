import { api } from '@/lib/api';
import { HealthRecord } from '@/models/healthRecord';
import { PetManager } from '@/util/PetManager';

/**
 * A reminder about a pet, from its owner or its practice.
 * Requests that read a reminder go to `/reminder/`, requests that change it to `/reminders/`.
 */
export class Reminder extends HealthRecord {
  override url = (): string => api`/api/reminder/${this.id}.json`;

  /** When a reminder changes, cached appointments are old, too: they show whether their reminder is on. */
  override stale = (): string[] => [api`/api/appointments/`];

  /** Turns the notice on or off that the owner gets when the reminder is due. */
  switchNotice(isOn: boolean): JQuery.jqXHR {
    const address = isOn
      ? api`/api/reminders/${this.id}/enable.json`
      : api`/api/reminders/${this.id}/disable.json`;
    return this.sendTo(address, {}, { method: 'PUT' });
  }

  delete(): JQuery.jqXHR {
    const stale = PetManager.addressesWith(this.get('pet').id);
    return this.sendTo(api`/api/reminders/${this.id}.json`, {}, { method: 'DELETE', stale });
  }
}

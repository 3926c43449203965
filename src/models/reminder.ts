import { api } from '@/lib/api';
import { HealthRecord } from '@/models/healthRecord';
import { PetManager } from '@/util/PetManager';

/** A dated notice about a pet, of its owner or its practice. The service reads it at another address than it changes it at. */
export class Reminder extends HealthRecord {
  override url = (): string => api`/api/reminder/${this.id}.json`;

  /** An appointment tells whether its reminder is on. */
  override stale = (): string[] => [api`/api/appointments/`];

  /** Whether its owner is told when it is due. */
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

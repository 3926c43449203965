/** The appointment being booked, which the steps pass on. */
export interface PendingAppointment {
  location?: { id: number; name: string };
  /** As the address of the first step names it. */
  pet?: string | number;
  service?: { id: number; name: string; description: string };
  partner?: { id: number; full_name: string };
  /** In ISO form, in UTC. */
  datetime?: string;
  /** Absent for the first vet who has time. */
  expert?: number;
  contact?: { phone: string; address?: string };
}

const key = 'pendingappointment';

export function readPendingAppointment(): PendingAppointment {
  return JSON.parse(localStorage.getItem(key) || '{}');
}

/** Adds what a step knows to the record. */
export function extendPendingAppointment(fields: PendingAppointment): PendingAppointment {
  const record = { ...readPendingAppointment(), ...fields };
  localStorage.setItem(key, JSON.stringify(record));
  return record;
}

export function dropPendingAppointment(): void {
  localStorage.removeItem(key);
}

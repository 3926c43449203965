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

/** The tab's own record comes first, because another tab may book for another pet at the same time. */
export function readPendingAppointment(): PendingAppointment {
  return JSON.parse(sessionStorage.getItem(key) || localStorage.getItem(key) || '{}');
}

/** Adds the choices of a step to the record. */
export function extendPendingAppointment(fields: PendingAppointment): PendingAppointment {
  const record = { ...readPendingAppointment(), ...fields };
  for (const storage of [sessionStorage, localStorage]) storage.setItem(key, JSON.stringify(record));
  return record;
}

export function dropPendingAppointment(): void {
  // Empty, not removed: otherwise this tab would go on with the booking of another one.
  sessionStorage.setItem(key, '{}');
  localStorage.removeItem(key);
}

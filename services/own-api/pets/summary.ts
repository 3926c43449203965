import type { Call } from '../../http.ts';
import type { Pet } from './state.ts';

/** What a pet's record tells of its health: the latest of each kind. */
const kinds = ['medical_history', 'prescriptions', 'labworks', 'reminders', 'appointments'] as const;

type Latest = (c: Call, pet: Pet) => unknown[];

const known: Partial<Record<(typeof kinds)[number], Latest>> = {};

/** Each feature tells its own part in its routes: `summarize('reminders', (c, pet) => …)`. */
export function summarize(kind: (typeof kinds)[number], latest: Latest): void {
  known[kind] = latest;
}

export const summaryOf = (c: Call, pet: Pet) =>
  Object.fromEntries(kinds.map((kind) => [kind, known[kind]?.(c, pet) ?? []]));

import type { Call } from '../../http.ts';
import type { Pet } from './state.ts';

/** The kinds of records in the health summary of a pet, which shows the latest of each kind. */
const kinds = ['medical_history', 'prescriptions', 'labworks', 'reminders', 'appointments'] as const;

type Latest = (c: Call, pet: Pet) => unknown[];

const known: Partial<Record<(typeof kinds)[number], Latest>> = {};

/** Adds a kind of record to the health summary. Each feature calls this for its own records, in its `routes.ts`. */
export function summarize(kind: (typeof kinds)[number], latest: Latest): void {
  known[kind] = latest;
}

export const summaryOf = (c: Call, pet: Pet) =>
  Object.fromEntries(kinds.map((kind) => [kind, known[kind]?.(c, pet) ?? []]));

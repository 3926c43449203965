import type { Members } from '../world.ts';

declare module '../world.ts' {
  interface World {
    /** The records that the log-collection service got. */
    logs: LogRecord[];
  }
}

export const members: Members = {
  logs: () => [],
};

/** What the app reports of itself. */
export interface LogRecord {
  type: 'Exception' | 'Log';
  category: string;
  [member: string]: unknown;
}

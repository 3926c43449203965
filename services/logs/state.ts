import type { Members } from '../world.ts';

declare module '../world.ts' {
  interface World {
    /** The records that the log-collection service received. */
    logs: LogRecord[];
  }
}

export const members: Members = {
  logs: () => [],
};

export interface LogRecord {
  type: 'Exception' | 'Log';
  category: string;
  [member: string]: unknown;
}

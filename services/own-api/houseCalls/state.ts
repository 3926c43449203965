import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    /** The requests for visits, with the fields of the form as the app sent them. */
    houseCalls: Record<string, unknown>[];
  }
}

export const members: Members = {
  houseCalls: () => [],
};

import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    /** The visits that owners asked for, as their forms sent them. */
    houseCalls: Record<string, unknown>[];
  }
}

export const members: Members = {
  houseCalls: () => [],
};

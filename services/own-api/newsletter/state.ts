import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    /** The readers by e-mail address, and where they signed up. */
    subscribers: Map<string, string>;
  }
}

export const members: Members = {
  subscribers: () => new Map(),
};

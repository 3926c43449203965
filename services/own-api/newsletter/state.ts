import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    /** For the email address of each reader, the place where the reader signed up, such as "footer-subscribe". */
    subscribers: Map<string, string>;
  }
}

export const members: Members = {
  subscribers: () => new Map(),
};

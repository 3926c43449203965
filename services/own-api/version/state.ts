import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    appUpdate: AppUpdate;
  }
}

export const members: Members = {
  appUpdate: () => ({ update: 'none', msg: '' }),
};

/** What the API says to apps of this build: nothing, until a test or an operator asks for an update. */
export interface AppUpdate {
  update: 'none' | 'recommended' | 'required';
  /** May hold markup. */
  msg: string;
}

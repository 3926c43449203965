import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    appUpdate: AppUpdate;
  }
}

export const members: Members = {
  appUpdate: () => ({ update: 'none', msg: '' }),
};

/** Whether the phone app asks people to install an update. Tests change it. */
export interface AppUpdate {
  update: 'none' | 'recommended' | 'required';
  /** The text of the dialog. It can contain HTML. */
  msg: string;
}

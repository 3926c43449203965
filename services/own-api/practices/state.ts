import { Records } from '../../records.ts';
import type { Members } from '../../world.ts';
import type { Account } from '../accounts/state.ts';

declare module '../../world.ts' {
  interface World {
    practices: Practices;
  }
}

export const members: Members = {
  practices: () => new Practices(),
};

export interface Practice {
  id: number;
  name: string;
  address: string;
  phone_number: string;
  zip_code: string;
  avatar_image: null;
}

/** The veterinary practices that owners can join. */
export class Practices extends Records<Practice> {
  override list: Practice[] = [
    {
      id: 501,
      name: 'Riverside Animal Clinic',
      address: '18 Ferry Street, Portland, OR',
      phone_number: '(503) 555-0180',
      zip_code: '97209',
      avatar_image: null,
    },
  ];

  /** What the account of someone who joins a practice holds of it. */
  joined(id: string): Account['practice'] {
    const practice = this.find(id);
    return practice ? { id: practice.id, name: practice.name } : null;
  }

  /** The practices in the account's neighbourhood: where letters share the first three digits. */
  matching(account: Account): Practice[] {
    const area = account.zip_code.slice(0, 3);
    return area ? this.list.filter((practice) => practice.zip_code.startsWith(area)) : [];
  }
}

import { randomBytes } from 'node:crypto';
import { type Clock, MINUTE } from '../../clock.ts';
import type { Members } from '../../world.ts';
import type { Account } from '../accounts/state.ts';

declare module '../../world.ts' {
  interface World {
    registration: Registration;
  }
}

export const members: Members = {
  registration: (world) => new Registration(world.clock),
};

type Kind = Account['kind'];

/** An e-mail that the own API sent, with the code it carries. */
export interface Letter {
  to: string;
  subject: string;
  code: string;
  /** The page that takes the code. */
  page: string;
}

const signUpsAMinute = 30;

/** What lets people in who can't sign in yet: invitations, and the links that set a password. */
export class Registration {
  letters: Letter[] = [];
  /** Where a letter can be read at once; the terminal of `npm start`. */
  deliver?: (letter: Letter) => void;
  /** Who has a policy with Covenda for which pets, and so may join through its campaign. */
  policyHolders = [
    {
      email: 'noor@brindlo.test',
      first_name: 'Noor',
      last_name: 'Haddad',
      pets: [{ name: 'Saffron', type: 1, breed: 22, insurance: 41, insurance_policy_number: 'CV-20418' }],
    },
  ];
  private invitations = new Map<string, Kind>([
    ['PAWS-2024', 'users'],
    ['VETS-2024', 'stylers'],
  ]);
  private passwordCodes = new Map<string, Account>();
  private signUps: number[] = [];

  constructor(private clock: Clock) {}

  invite(kind: Kind, email: string): string {
    const code = randomBytes(4).toString('hex').toUpperCase();
    this.invitations.set(code, kind);
    const page = kind === 'users' ? '/user/request-invite/' : '/expert/request-invite/';
    this.send({ to: email, subject: 'Your invitation to Brindlo', code, page });
    return code;
  }

  isInvited(kind: Kind, code: string): boolean {
    return this.invitations.get(code.toUpperCase()) === kind;
  }

  /** Sends the link that sets a password, once. */
  sendPasswordLink(account: Account): string {
    const code = randomBytes(16).toString('hex');
    this.passwordCodes.set(code, account);
    const page = `/reset-password/?hash=${code}`;
    this.send({ to: account.email, subject: 'Choose your Brindlo password', code, page });
    return code;
  }

  ofPasswordCode(code: string): Account | undefined {
    return this.passwordCodes.get(code);
  }

  setPassword(code: string, password: string): void {
    const account = this.passwordCodes.get(code);
    if (account) account.password = password;
    this.passwordCodes.delete(code);
  }

  /** Whether one more person may sign up this minute. */
  admits(): boolean {
    const now = this.clock.now;
    this.signUps = [...this.signUps.filter((time) => now - time < MINUTE), now];
    return this.signUps.length <= signUpsAMinute;
  }

  private send(letter: Letter): void {
    this.letters.push(letter);
    this.deliver?.(letter);
  }
}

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

/** An email with a code, such as an invitation or a link to choose a password. */
export interface Letter {
  to: string;
  subject: string;
  code: string;
  /** The address of the page where the reader uses the code. */
  page: string;
}

const signUpsAMinute = 30;

/** Invitations, and links to choose a password, for people who can't sign in yet. */
export class Registration {
  letters: Letter[] = [];
  /** Called with every email. `npm start` prints the emails in the terminal. */
  deliver?: (letter: Letter) => void;
  /** Customers of the insurer Covenda with their pets. Only they can use the registration page for Covenda customers. */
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

  /** Sends a link to choose a new password, and returns its code. The link works once. */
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

  /** Counts an attempt to register. Returns false after too many attempts within a minute. */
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

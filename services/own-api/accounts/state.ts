import { randomBytes } from 'node:crypto';
import type { AccountRecord } from '@/records/account';
import { type Clock, DAY } from '../../clock.ts';
import { newId, Records } from '../../records.ts';
import { people } from '../../seeds/people.ts';
import type { Members, World } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    accounts: Accounts;
  }
}

export const members: Members = {
  accounts: createAccounts,
};

/** An account as the services keep it. The app receives it without `kind` and `password`. */
export interface Account extends AccountRecord {
  kind: 'users' | 'stylers';
  password: string;
}

/** The data of a new account. Everything except the email address, password and name has a default. */
export type NewAccount = Partial<Account> & Pick<Account, 'email' | 'password' | 'first_name' | 'last_name'>;

export interface Tokens {
  access_token: string;
  refresh_token: string;
}

interface Session extends Tokens {
  account: Account;
  expiresAt: number;
}

const tokenLifetime = 365 * DAY;
const secret = () => randomBytes(24).toString('hex');

/** All accounts, and the access tokens of the people who are signed in. */
export class Accounts extends Records<Account> {
  private sessions: Session[] = [];
  private oneTimeTokens = new Map<string, Account>();
  private makeTokens = (_account: Account): Tokens => ({ access_token: secret(), refresh_token: secret() });

  constructor(private clock: Clock) {
    super();
  }

  override add(account: NewAccount): Account {
    return super.add({
      id: newId(),
      kind: 'users',
      phone_number: '',
      country: 'US',
      zip_code: '',
      practice: null,
      has_covenda_insurance: false,
      has_hollenby_insurance: false,
      has_membership: false,
      has_wellness_plan: false,
      wellness_setup_complete: false,
      ...account,
    });
  }

  ofEmail(email: string): Account | undefined {
    return this.list.find((account) => account.email.toLowerCase() === email.trim().toLowerCase());
  }

  /** Returns the account that an access token belongs to, unless the token has expired. */
  ofToken(token: string | undefined): Account | undefined {
    return this.sessions.find(
      (session) => session.access_token === token && session.expiresAt > this.clock.now,
    )?.account;
  }

  signIn(account: Account): Tokens {
    const tokens = this.makeTokens(account);
    this.sessions.push({ ...tokens, account, expiresAt: this.clock.now + tokenLifetime });
    return tokens;
  }

  /**
   * Gives each account the same tokens at every start, so that developers stay signed in when a code change restarts
   * the services.
   */
  rememberEverybody(): void {
    this.makeTokens = ({ id }) => ({ access_token: `access-${id}`, refresh_token: `refresh-${id}` });
    for (const account of this.list) this.signIn(account);
  }

  /**
   * Returns new tokens for a refresh token, which works only once. The old access token stays valid, so that requests
   * that are still running succeed.
   */
  refresh(refreshToken: string): Tokens | undefined {
    const session = this.sessions.find(
      (known) => known.refresh_token && known.refresh_token === refreshToken,
    );
    if (!session) return undefined;
    session.refresh_token = '';
    return this.signIn(session.account);
  }

  /** Makes all tokens of an account invalid, as if they had expired. For tests. */
  expireTokens(account: Account): void {
    this.sessions = this.sessions.filter((session) => session.account !== account);
  }

  /** Returns the token for a link that signs the owner in without a password. The token works once. */
  oneTimeToken(account: Account): string {
    const token = secret();
    this.oneTimeTokens.set(token, account);
    return token;
  }

  redeem(oneTimeToken: string): Account | undefined {
    const account = this.oneTimeTokens.get(oneTimeToken);
    this.oneTimeTokens.delete(oneTimeToken);
    return account;
  }
}

export function createAccounts({ clock }: World): Accounts {
  const accounts = new Accounts(clock);
  for (const { story, ...person } of Object.values(people)) accounts.add(person);
  return accounts;
}

/** The people who have an account. */
export interface Account {
  id: number;
  kind: 'users' | 'stylers';
  email: string;
  password: string;
  first_name: string;
  last_name: string;
  country: string;
  zip_code: string;
}

export class Accounts {
  list: Account[] = [];
  /** Access tokens that are good, and whose they are. */
  tokens = new Map<string, Account>();

  add(account: Account): Account {
    this.list.push(account);
    return account;
  }

  ofToken(token: string | undefined): Account | undefined {
    return token ? this.tokens.get(token) : undefined;
  }
}

export const createAccounts = (): Accounts => new Accounts();

import type { Page } from '@playwright/test';
import { accountRecord } from '../../services/own-api/accounts/routes.ts';
import { people } from '../../services/seeds/people.ts';
import type { World } from '../../services/world.ts';

export { people };

/** Someone who has said nothing but a name: `world.accounts.add(newcomer)`. */
export const newcomer = {
  email: 'zoe@brindlo.test',
  password: 'no-zip-at-all',
  first_name: 'Zoe',
  last_name: 'Marsh',
};

/** Someone with an account: one of `people`, or what `world.accounts.add` gave. */
interface Person {
  email: string;
  password: string;
}

/** The page's next start finds this person signed in, as after an earlier visit. */
export async function signIn(page: Page, world: World, person: Person = people.emma): Promise<void> {
  const account = world.accounts.ofEmail(person.email);
  if (!account) throw new Error(`Nobody has the e-mail address ${person.email}.`);
  const stored = {
    ...world.accounts.signIn(account),
    oauth_updated_at: String(Date.now()),
    signed_in_at: String(Date.now()),
    kind: account.kind,
    user: JSON.stringify(accountRecord(account)),
  };
  // Once a tab, whose name outlives its storage, and not in its frames: whoever signs out stays signed out.
  await page.addInitScript((entries) => {
    if (window !== top || window.name === entries.access_token) return;
    window.name = entries.access_token;
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  }, stored);
}

/** Signs in as people do, on the login page. */
export async function logIn(page: Page, person: Person = people.emma): Promise<void> {
  await page.goto('/login/');
  await fillLogin(page, person);
}

/** Fills in the login page that is open, and sends it. */
export async function fillLogin(page: Page, { email, password }: Person): Promise<void> {
  await page.getByLabel('Email user login').fill(email);
  await page.getByLabel('Password user login').fill(password);
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
}

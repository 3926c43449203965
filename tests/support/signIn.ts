import type { Page } from '@playwright/test';
import { accountRecord } from '../../services/own-api/accounts/routes.ts';
import { people } from '../../services/seeds/people.ts';
import type { World } from '../../services/world.ts';

export { people };

/** The data of an account without a zip code. Create the account with `world.accounts.add(newcomer)`. */
export const newcomer = {
  email: 'zoe@brindlo.test',
  password: 'no-zip-at-all',
  first_name: 'Zoe',
  last_name: 'Marsh',
};

/** The email address and password of an account: one of `people`, or a result of `world.accounts.add`. */
interface Person {
  email: string;
  password: string;
}

/** Signs a person in before the page loads, as if they had logged in at an earlier visit. */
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
  // This script runs at every page load, but signs the person in only once in each tab, so that people who log out stay
  // logged out. The name of the tab marks that it has run, because logging out clears the storage but not the name.
  await page.addInitScript((entries) => {
    if (window !== top || window.name === entries.access_token) return;
    window.name = entries.access_token;
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  }, stored);
}

/** Opens the login page, and logs in with the email address and password of this person. */
export async function logIn(page: Page, person: Person = people.emma): Promise<void> {
  await page.goto('/login/');
  await fillLogin(page, person);
}

/** Fills in the login form and sends it. The login page must be open. */
export async function fillLogin(page: Page, { email, password }: Person): Promise<void> {
  await page.getByLabel('Email user login').fill(email);
  await page.getByLabel('Password user login').fill(password);
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
}

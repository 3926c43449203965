import type { AccountRecord } from '@/records/account';
import { loadSettings } from '../../../tools/settings.ts';
import {
  answer,
  type Call,
  field,
  isZipCode,
  refuse,
  refuseAny,
  routes,
  signedInRoutes,
} from '../../http.ts';
import { personOf } from '../../sign-in/index.ts';
import type { Account } from './state.ts';

/** Routes for signing in, and for the data of the signed-in account. */
export const open = routes();
export const signedIn = signedInRoutes();

const settings = loadSettings('local');

const refuseGrant = (c: Call, error: string, error_description: string) =>
  c.json({ error, error_description }, 400);

open.post('/oauth/v2/token', (c) => {
  const known = c.var.world.accounts;
  if (
    field(c, 'client_id') !== settings.OAUTH_CLIENT_ID ||
    field(c, 'client_secret') !== settings.OAUTH_CLIENT_SECRET
  )
    return refuseGrant(c, 'invalid_client', 'The client credentials are invalid');
  if (field(c, 'grant_type') === 'refresh_token') {
    const tokens = known.refresh(field(c, 'refresh_token'));
    return tokens ? c.json(tokens) : refuseGrant(c, 'invalid_grant', 'Refresh token has expired');
  }
  const account = known.ofEmail(field(c, 'username'));
  const password = field(c, 'password');
  if (!password || account?.password !== password)
    return refuseGrant(c, 'invalid_grant', 'Invalid username and password combination');
  return c.json(known.signIn(account));
});

/** Signs in the person whom a provider, such as Google, has confirmed. A new person gets an account. */
function signInByProvider(c: Call, token: unknown, source: string) {
  const person = personOf(String(token));
  if (!person) return refuse(400, { global: 'We could not confirm who you are. Please try again.' });
  const known = c.var.world.accounts;
  const account = known.ofEmail(person.email);
  if (account) return c.json(known.signIn(account));
  const added = known.add({
    email: person.email,
    first_name: person.firstName,
    last_name: person.lastName,
    password: '',
    practice: c.var.world.practices.joined(field(c, 'practice')),
  });
  return c.json({ ...known.signIn(added), status: 'register', source });
}

open.post('/api/users/facebook/connect', (c) =>
  signInByProvider(c, field(c, 'accessToken'), field(c, 'source') || 'facebook'),
);
open.post('/api/users/google/signin', (c) => signInByProvider(c, field(c, 'id_token'), 'google'));
open.post('/api/users/appleid/signin', (c) => {
  const { authorization } = c.var.call.body as { authorization?: { id_token?: string } };
  return signInByProvider(c, authorization?.id_token, 'apple');
});

open.post('/api/users/autologin', (c) => {
  const account = c.var.world.accounts.redeem(field(c, 'token'));
  if (!account) return refuse(400, 'This link has already been used. Please log in.');
  return c.json(c.var.world.accounts.signIn(account));
});

signedIn.get('/api/me/profile', (c) => {
  const { account } = c.var;
  return answer(c, account.kind === 'stylers' ? { user: accountRecord(account) } : accountRecord(account));
});

signedIn.get('/api/users/me/updatelastlogin', (c) => {
  return answer(c, {});
});

signedIn.post('/api/users/me/zipcode', (c) => {
  const { account } = c.var;
  const zipCode = field(c, 'zipCode').trim();
  refuseAny({ zipCode: !isZipCode(zipCode) && 'Please enter a valid zip code.' });
  account.zip_code = zipCode;
  return answer(c, {});
});

export function accountRecord({ password, kind, ...record }: Account): AccountRecord {
  return record;
}

import { loadSettings } from '../../tools/settings.ts';
import { answer, type Call, field, refuse, routes, signedIn } from '../http.ts';
import type { Account } from './accounts.state.ts';

/** Signing in, and the account that is signed in. */
export const accounts = routes();

const settings = loadSettings('local');

const refuseGrant = (c: Call, error: string, error_description: string) =>
  c.json({ error, error_description }, 400);

accounts.post('/oauth/v2/token', (c) => {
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
  if (account?.password !== field(c, 'password'))
    return refuseGrant(c, 'invalid_grant', 'Invalid username and password combination');
  return c.json(known.signIn(account));
});

accounts.post('/api/users/autologin', (c) => {
  const account = c.var.world.accounts.redeem(field(c, 'token'));
  if (!account) return refuse(400, 'This link has already been used. Please log in.');
  return c.json(c.var.world.accounts.signIn(account));
});

accounts.get('/api/me/profile', (c) => {
  const account = signedIn(c);
  return answer(c, account.kind === 'stylers' ? { user: accountRecord(account) } : accountRecord(account));
});

accounts.get('/api/users/me/updatelastlogin', (c) => {
  signedIn(c);
  return answer(c, {});
});

accounts.post('/api/users/me/zipcode', (c) => {
  const account = signedIn(c);
  const zipCode = field(c, 'zipCode').trim();
  if (!/^\d{5}(-\d{4})?$/.test(zipCode)) return refuse(400, { zipCode: 'Please enter a valid zip code.' });
  account.zip_code = zipCode;
  return answer(c, {});
});

/** What an account's owner may read of it. */
export function accountRecord({ password, kind, ...record }: Account) {
  return record;
}

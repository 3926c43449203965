/*
 * Turns form posts into accounts, invitations and new passwords. Handlers gather error messages
 * under the names of the form fields, and accounts are added or changed only after `refuseAny` has
 * let the request through. The error helpers return a message or a falsy value. Codes and the
 * count of sign-ups live in `world.registration`. A forgotten password takes two requests: the
 * first makes a code, and `choosePassword` uses it up.
 */
import { answer, type Call, field, isEmail, isZipCode, refuse, refuseAny, routes } from '../../http.ts';
import type { Account } from '../accounts/state.ts';

/** Registration by email or as a customer of an insurer, invitations, and links to choose a password. */
export const open = routes();

const shortest = 8;

export const emailError = (c: Call, email: string) =>
  isEmail(email)
    ? c.var.world.accounts.ofEmail(email) && 'This email address already has an account. Log in instead?'
    : 'Please enter a valid email address.';

const passwordError = (password: string) =>
  password.length < shortest && `Please choose a password of at least ${shortest} characters.`;

const repeatError = (password: string, repeated: string) =>
  password !== repeated && 'The passwords are not the same.';

/**
 * The length is judged first, so "abc" repeated as "abd" gets only the message about length.
 */
export const newPasswordError = (c: Call, name = 'plainPassword') => {
  const password = field(c, `${name}[first]`);
  return passwordError(password) || repeatError(password, field(c, `${name}[second]`));
};

open.post('/api/users', (c) => {
  const { world } = c.var;
  // Must run once per request, because `admits` also counts the attempt. The 31st within a minute
  // gets the 429, and refused attempts count too, so constant retrying keeps registration closed.
  if (!world.registration.admits())
    return c.text('Too many people are joining right now. Please try again in a minute.', 429);
  const country = field(c, 'country');
  const zipCode = field(c, 'zipCode').trim();
  // Only US zip codes are checked. For other countries the trimmed value is stored as it is, even
  // if empty.
  refuseAny({
    firstName: !field(c, 'firstName').trim() && 'Please enter your first name.',
    lastName: !field(c, 'lastName').trim() && 'Please enter your last name.',
    email: emailError(c, field(c, 'email')),
    plainPassword: newPasswordError(c),
    country: !/^[A-Z]{2}$/.test(country) && 'Please choose a country.',
    zipCode: country === 'US' && !isZipCode(zipCode) && 'Please enter a valid zip code.',
  });
  const account = world.accounts.add({
    first_name: field(c, 'firstName').trim(),
    last_name: field(c, 'lastName').trim(),
    email: field(c, 'email'),
    password: field(c, 'plainPassword[first]'),
    country,
    zip_code: zipCode,
    practice: world.practices.joined(field(c, 'practice')),
  });
  return answer(c, { id: account.id });
});

open.post('/api/covendausers', (c) => {
  const { world } = c.var;
  const email = field(c, 'email');
  refuseAny({ email: emailError(c, email), plainPassword: newPasswordError(c) });
  const holder = world.registration.policyHolders.find((person) => person.email === email);
  if (!holder) return refuse(400, { global: 'We could not find a Covenda policy for this email address.' });
  // The pets are split off so that they don't end up as a property of the account.
  const { pets, ...person } = holder;
  const account = world.accounts.add({
    ...person,
    password: field(c, 'plainPassword[first]'),
    has_covenda_insurance: true,
  });
  // Pets need the new account's id as their owner, so they can only be added after it.
  if (field(c, 'importPets') === 'true') {
    for (const pet of pets) world.pets.add({ owner: account.id, ...pet });
  }
  return answer(c, { id: account.id });
});

open.post('/api/:kind{users|stylers}/invitation', (c) => {
  const email = field(c, 'email');
  refuseAny({ email: !isEmail(email) && 'Please enter a valid email address.' });
  // The route pattern admits just these two kinds, so the cast holds. The code that `invite`
  // returns is not part of the answer: it travels in the email.
  c.var.world.registration.invite(c.req.param('kind') as Account['kind'], email);
  return answer(c, {});
});

open.get('/api/:kind{users|stylers}/invitation/:code/check', (c) => {
  const kind = c.req.param('kind') as Account['kind'];
  // The code must belong to the same kind: "vets-2024" passes for `stylers`, in either case of
  // letters, but gives a 404 for `users`. Checking doesn't use the code up.
  if (c.var.world.registration.isInvited(kind, c.req.param('code'))) return answer(c, {});
  return refuse(404, 'We don’t know this invitation code. Please check it and try again.');
});

open.post('/api/users/forgotpassword', (c) => {
  const email = field(c, 'username');
  refuseAny({ username: !isEmail(email) && 'Please enter a valid email address.' });
  const { accounts, registration } = c.var.world;
  const account = accounts.ofEmail(email);
  if (account) registration.sendPasswordLink(account);
  // The response is the same for all email addresses, so that it doesn't reveal who has an account.
  const message = 'If this address has an account, a link to choose a new password is on its way.';
  return c.json({ meta: { code: 200, message } });
});

/** Sets the new password for the account to which the code of the link belongs. Returns the account. */
function choosePassword(c: Call): Account {
  const { registration } = c.var.world;
  const account = registration.ofPasswordCode(field(c, 'hash'));
  if (!account)
    return refuse(400, 'This link has already been used or is too old. Please ask for a new one.');
  const password = field(c, 'password');
  refuseAny({
    password: passwordError(password),
    repeatPassword: repeatError(password, field(c, 'repeatPassword')),
  });
  // Deletes the code as well, so a second request with it ends at the 400 above. This comes after
  // the checks, so that a password that is too short doesn't cost the reader the link.
  registration.setPassword(field(c, 'hash'), password);
  return account;
}

open.post('/api/users/resetpassword', (c) => answer(c, { email: choosePassword(c).email }));

open.put('/api/users/password/create', (c) => {
  choosePassword(c);
  return answer(c, {});
});

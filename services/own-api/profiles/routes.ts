import {
  answer,
  type Call,
  field,
  found,
  isEmail,
  isZipCode,
  refuse,
  refuseAny,
  routes,
  signedInRoutes,
} from '../../http.ts';
import { picture, receivePicture } from '../../uploads/index.ts';
import { accountRecord } from '../accounts/routes.ts';
import type { Account } from '../accounts/state.ts';
import { addPhoto, photoRecord, removePhoto } from '../photos.ts';

/** The profiles of owners and experts: people read and change their own, and read the public part of others. */
export const open = routes();
export const signedIn = signedInRoutes();

const countryNames = new Intl.DisplayNames('en', { type: 'region' });

const profileOf = (c: Call, account: Account) => c.var.world.profiles.of(account.id);

signedIn.get('/api/users/me/profile', (c) => {
  const { account } = c.var;
  const { expert, photos, picture: _picture, ...told } = profileOf(c, account);
  const card = c.var.world.payments.cards.get(account.id);
  const stripe_info = {
    customerId: card ? `customer-${account.id}` : null,
    last4: card ? c.var.world.paymentProviders.last4(card) : '',
  };
  return answer(c, { ...accountRecord(account), ...told, ...pictureAndCountry(c, account), stripe_info });
});

signedIn.get('/api/stylers/me/profile', (c) => answer(c, expertRecord(c, c.var.account)));

signedIn.get('/api/users/:id/profile', (c) => {
  const account = member(c, 'users');
  const { bio, city, twitter, vets_practices } = profileOf(c, account);
  const { id, first_name, last_name } = account;
  return answer(c, {
    id,
    first_name,
    last_name,
    bio,
    city,
    twitter,
    vets_practices,
    ...pictureAndCountry(c, account),
  });
});

open.get('/api/stylers/:id/profile', (c) => answer(c, expertRecord(c, member(c, 'stylers'))));

signedIn.post('/api/users/me/profile', (c) => {
  const { account } = c.var;
  const numbers = [0, 1].map((index) => ({
    number: field(c, `phoneNumbers[${index}][number]`),
    is_primary: field(c, `phoneNumbers[${index}][isPrimary]`) === '1',
    is_mobile: field(c, `phoneNumbers[${index}][isMobile]`) === '1',
  }));
  const wrongNumbers = numbers.flatMap(({ number }, index) =>
    number && number.replace(/\D/g, '').length < 10
      ? [[index, { number: 'Please enter the number with its area code.' }]]
      : [],
  );
  changeAccount(c, account, (name) => name, {
    phoneNumbers: wrongNumbers.length > 0 && Object.fromEntries(wrongNumbers),
  });
  Object.assign(profileOf(c, account), {
    phone_numbers: numbers.filter(({ number }) => number),
    sms_notifications: field(c, 'smsNotifications') === '1',
  });
  return answer(c, {});
});

signedIn.post('/api/users/me/email/change', (c) => {
  const email = field(c, 'email').trim();
  refuseAny({ email: email ? emailError(c, c.var.account, email) : 'Please enter your email address.' });
  c.var.account.email = email;
  return answer(c, {});
});

signedIn.post('/api/stylers/me/profile', (c) => {
  const { account } = c.var;
  changeAccount(c, account, (name) => `user[${name}]`);
  const profile = profileOf(c, account);
  const { body } = c.var.call;
  for (const name of ['bio', 'twitter', 'city'] as const) {
    if (`user[${name}]` in body) profile[name] = field(c, `user[${name}]`);
  }
  for (const name of ['website', 'facebook', 'instagram'] as const) {
    if (name in body) profile.expert[name] = field(c, name);
  }
  return answer(c, {});
});

signedIn.post('/api/users/me/profile/avatar', (c) => {
  const profile = profileOf(c, c.var.account);
  const { file } = c.var.call.body;
  if (!(file instanceof Blob && file.type.startsWith('image/'))) {
    refuse(400, { message: 'Please choose a picture.' });
  }
  profile.picture = receivePicture(c, 'file');
  return answer(c, {});
});

signedIn.put('/api/stylers/me/newthread/price', (c) => {
  const { expert } = profileOf(c, c.var.account);
  const price = Number(field(c, 'price') || Number.NaN);
  if (!(price >= 5 && price <= 500)) refuse(400, 'Please choose a price between $5 and $500.');
  expert.new_thread_price = price;
  return answer(c, {});
});

signedIn.get('/api/:kind{users|stylers}/me/gallery/photos', (c) => gallery(c, c.var.account));

signedIn.get('/api/users/:id/gallery/photos', (c) => {
  return gallery(c, member(c, 'users'));
});

open.get('/api/stylers/:id/gallery/photos', (c) => gallery(c, member(c, 'stylers')));

signedIn.post('/api/:kind{users|stylers}/me/gallery/photos/add', (c) =>
  addPhoto(c, profileOf(c, c.var.account).photos),
);

signedIn.delete('/api/users/me/gallery/photos/:photo', (c) =>
  removePhoto(c, profileOf(c, c.var.account).photos),
);

const gallery = (c: Call, account: Account) =>
  answer(
    c,
    profileOf(c, account).photos.map((photo) => photoRecord(c, photo)),
  );

const member = (c: Call, kind: Account['kind']): Account =>
  found(c.var.world.accounts.list.find((one) => one.kind === kind && one.id === Number(c.req.param('id'))));

function pictureAndCountry(c: Call, account: Account) {
  const { picture: kept } = profileOf(c, account);
  return { avatar_image: kept && picture(c, kept), human_country: countryNames.of(account.country) };
}

function expertRecord(c: Call, account: Account) {
  const { expert, bio, city, twitter } = profileOf(c, account);
  const { id, first_name, last_name, email, country, zip_code, phone_number } = account;
  const user = { id, first_name, last_name, email, country, zip_code, phone_number, bio, city, twitter };
  return { ...expert, twitter, user: { ...user, ...pictureAndCountry(c, account) } };
}

function emailError(c: Call, account: Account, email: string): string | undefined {
  if (!isEmail(email)) return 'Please enter a valid email address.';
  const holder = c.var.world.accounts.ofEmail(email);
  return holder && holder !== account ? 'This email address belongs to another account.' : undefined;
}

/** Changes the fields that owners and experts both have. `keyOf` returns the name that a field has in the request. */
function changeAccount(c: Call, account: Account, keyOf: (name: string) => string, otherErrors = {}): void {
  const read = (name: string) => field(c, keyOf(name)).trim();
  const email = read('email');
  const country = read('country') || account.country;
  const zipCode = read('zipCode');
  refuseAny({
    email: email && emailError(c, account, email),
    zipCode: country === 'US' && zipCode && !isZipCode(zipCode) && 'Please enter a valid zip code.',
    ...otherErrors,
  });
  account.first_name = read('firstName') || account.first_name;
  account.last_name = read('lastName') || account.last_name;
  account.email = email || account.email;
  account.country = country;
  account.zip_code = zipCode;
}

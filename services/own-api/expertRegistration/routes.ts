import { answer, field, refuseAny, routes } from '../../http.ts';
import { emailError, newPasswordError } from '../registration/routes.ts';

export const open = routes();

open.post('/api/stylers', (c) => {
  const { accounts, profiles } = c.var.world;
  const ofUser = (name: string) => field(c, `user[${name}]`).trim();
  refuseAny({
    firstName: !ofUser('firstName') && 'Please enter your first name.',
    lastName: !ofUser('lastName') && 'Please enter your last name.',
    email: emailError(c, ofUser('email')),
    plainPassword: newPasswordError(c, 'user[plainPassword]'),
  });
  const account = accounts.add({
    kind: 'stylers',
    first_name: ofUser('firstName'),
    last_name: ofUser('lastName'),
    email: ofUser('email'),
    password: field(c, 'user[plainPassword][first]'),
    country: ofUser('country'),
    zip_code: ofUser('zipCode'),
  });
  profiles.write(account.id, {
    bio: ofUser('bio'),
    city: ofUser('city'),
    twitter: ofUser('twitter'),
    expert: {
      website: field(c, 'website'),
      facebook: field(c, 'facebook'),
      instagram: field(c, 'instagram'),
    },
  });
  return answer(c, { id: account.id });
});

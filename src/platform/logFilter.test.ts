import { expect, test } from 'vitest';
import { removePersonalData } from './logFilter';

const request = { verb: 'POST', contentType: true, dateTime: new Date(0), url: '/', params: {} };
const filtered = (names: string[]) => Object.fromEntries(names.map((name) => [name, '[Filtered]']));

test('passwords and personal data in a form are filtered, under all names that forms use for them', () => {
  const secret = [
    'username',
    'password',
    'repeatPassword',
    'hash',
    'refresh_token',
    'zipCode',
    'plainPassword[first]',
    'phoneNumbers[1][number]',
    'user[email]',
    'user[plainPassword][second]',
    'user[phoneNumbers][0][number]',
  ];
  const open = { bio: 'Two cats', lastName: '', 'user[bio]': 'One dog', 'phoneNumbers[1][kind]': 'home' };
  const params = { ...open, ...Object.fromEntries(secret.map((name) => [name, 's3cret'])) };

  expect(removePersonalData({ response: '', request: { ...request, params } }).request.params).toEqual({
    ...open,
    ...filtered(secret),
  });
});

test('the token in the address and the personal data in the response are filtered', () => {
  const user = { id: 7, email: 'ann@vets.example', last_name: '' };
  const failure = removePersonalData({
    response: { data: { user }, meta: { code: 400 } },
    request: { ...request, url: 'https://a.example/pets.json?access_token=tok&version=3.8' },
  });
  expect(failure.response).toEqual({
    data: { user: { ...user, email: '[Filtered]' } },
    meta: { code: 400 },
  });
  expect(failure.request.url).toBe('https://a.example/pets.json?access_token=[Filtered]&version=3.8');
});

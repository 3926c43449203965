import { expect, test } from './support/phone';
import { people, signIn } from './support/signIn';

test('a tap on a push message opens the page that the message is about', async ({ phone, page, world }) => {
  await signIn(page, world);
  await phone.open('settings/');
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  for (const [message, address] of [
    [{ object: 'thread', id: 42 }, /#consultation\/\?reload=true&id=42$/],
    [{ object: 'question', id: 12 }, /#question\/\?reload=true&id=12$/],
    [{ object: 'reminder', id: '7' }, /#reminder\/\?id=7$/],
    [{ object: 'offer', id: 1 }, /#reminder\/\?id=7$/],
    [{ object: 'thread', id: '1&autoLogin=x' }, /#reminder\/\?id=7$/],
  ] as const) {
    await phone.tapPush(message);
    await expect(page).toHaveURL(address);
  }
});

test('the phone is registered for push messages when an owner logs in', async ({ phone, page, world }) => {
  await phone.open('login/');
  await expect(page.getByLabel('Email')).toBeVisible();
  expect(phone.calls('push.register')).toHaveLength(0);

  await page.getByLabel('Email').fill(people.emma.email);
  await page.getByLabel('Password').fill(people.emma.password);
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  await expect.poll(() => world.calls('POST /api/users/me/devices')).toHaveLength(1);
  const [call] = world.calls('POST /api/users/me/devices');
  expect(world.accounts.ofToken(call!.query.access_token!)?.email).toBe(people.emma.email);
  expect(call!.body).toEqual({
    type: '1',
    pushNotificationToken: 'test-push-token',
    uniqId: 'test-phone-1',
    info: JSON.stringify({ so: 'Android', version: '17.2', model: 'Test phone' }),
  });
});

test('when the access token is renewed at the start, the phone is registered with the new one', async ({
  phone,
  page,
  world,
}) => {
  await signIn(page, world);
  await page.addInitScript(() => localStorage.setItem('oauth_updated_at', '1'));
  await phone.open('settings/');
  await expect.poll(() => world.calls('POST /api/users/me/devices')).toHaveLength(1);
  const token = await page.evaluate(() => localStorage.getItem('access_token'));
  expect(world.calls('POST /api/users/me/devices')[0]!.query.access_token).toBe(token);
});

test('typed text is still there when the phone ended the app and a push message starts it again', async ({
  phone,
  page,
  world,
}) => {
  await signIn(page, world);
  await phone.open('consultation/new/');
  const text = page.getByRole('textbox', { name: 'Message' });
  await text.fill('He limps since Monday');
  await phone.drop();
  await phone.startByPush({ object: 'question', id: 206 });
  await expect(page).toHaveURL(/#question\//);
  await phone.pressBack();
  await expect(text).toHaveValue('He limps since Monday');
});

import { expect, test } from './support/phone';
import { signIn } from './support/signIn';

test('on the phone the camera’s photo goes into the chat, and the action sheet ends it', async ({
  phone,
  page,
  world,
}) => {
  await signIn(page, world);
  await phone.open('consultation/?id=401');
  const log = page.getByRole('log');
  await expect(log.getByRole('article')).toHaveCount(4);
  phone.choosePhoto('public/images/thumb.png');
  await page.locator('.e-take-photo').click();
  await expect(log.getByRole('img', { name: 'Photo' })).toBeVisible();

  phone.answer('actionSheet.choose', () => 1);
  await page.getByRole('button', { name: 'Actions' }).click();
  await expect(log).toContainText('Please, rate this expert');
  expect(phone.calls('actionSheet.choose').at(-1)).toEqual([
    'Actions',
    ['End consultation', "View expert's profile"],
    'Cancel',
  ]);
});

test('a push message of the chat on screen leaves what people have begun to write', async ({
  phone,
  page,
  world,
}) => {
  await signIn(page, world);
  await phone.open('consultations/');
  await page.getByRole('link', { name: /Biscuit ate a grape/ }).click();
  const text = page.getByRole('textbox', { name: 'Type a message' });
  await text.fill('He is asleep now, and');
  const field = await text.elementHandle();
  await phone.tapPush({ object: 'thread', id: 401 });
  // The chat as it is now takes the place of the one on screen.
  await page.waitForFunction((old) => !old!.isConnected, field);
  await expect(text).toHaveValue('He is asleep now, and');

  await text.fill('He is asleep now, and breathes calmly.');
  await page.getByRole('button', { name: 'Send the message!' }).click();
  await expect(page.getByRole('log')).toContainText('breathes calmly');
  await phone.pressBack();
  await expect(page).toHaveURL(/#consultations\/$/);
});

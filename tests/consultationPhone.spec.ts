import { expect, test } from './support/phone';
import { signIn } from './support/signIn';

test('in the phone app, an owner sends a photo in a consultation and then ends the consultation', async ({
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

test('a push message about the open chat does not remove the text that an owner is typing', async ({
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
  // The tap on the push message loads the chat again, with a new text field.
  await page.waitForFunction((old) => !old!.isConnected, field);
  await expect(text).toHaveValue('He is asleep now, and');

  await text.fill('He is asleep now, and breathes calmly.');
  await page.getByRole('button', { name: 'Send the message!' }).click();
  await expect(page.getByRole('log')).toContainText('breathes calmly');
  await phone.pressBack();
  await expect(page).toHaveURL(/#consultations\/$/);
});

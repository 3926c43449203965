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

import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { typeCard } from './support/cards';
import { askForFiveDollars } from './support/questions';
import { fillLogin, people, signIn } from './support/signIn';

const { emma, daniel } = people;
const firstName = (page: Page) => page.getByLabel('Edit profile first name');
const open = (page: Page, address: string) => page.evaluate((path) => void app.navigate(path), address);
const pending = (page: Page) => page.evaluate(() => sessionStorage.getItem('pendingQuestion'));

test('when another owner logs in, no typed text, data or question of the previous one is left', async ({
  page,
  world,
}) => {
  await signIn(page, world, emma);
  await page.goto('/profile/');
  await page.evaluate(() =>
    sessionStorage.setItem('pendingQuestion', '{"question":"Why?","questionId":3,"pet":301}'),
  );
  await page.getByRole('link', { name: 'Edit profile' }).click();
  await firstName(page).fill('Emmeline');
  await open(page, '/login/');
  await fillLogin(page, daniel);
  await expect(page).toHaveURL('/educational-center/questions/');
  expect(await pending(page)).toBeNull();

  await page.goBack();
  await expect(page).toHaveURL('/profile/edit/');
  await expect(firstName(page)).toHaveValue(daniel.first_name);
  await page.goBack();
  await expect(page.getByRole('heading', { name: `${daniel.first_name} ${daniel.last_name}` })).toBeVisible();
  await expect(page.getByText(emma.first_name)).toHaveCount(0);
});

test('after a logout and a login, the other tabs show the new account', async ({ page, context, world }) => {
  await signIn(page, world, emma);
  await page.goto('/profile/edit/');
  await firstName(page).fill('Emmeline');
  await page.evaluate(() => sessionStorage.setItem('pendingQuestion', '{"question":"Why?","questionId":3}'));
  const reader = await context.newPage();
  await reader.goto('/about/');
  const other = await context.newPage();
  await other.goto('/settings/');
  await other.locator('#settings_logout').click();
  await expect(page).toHaveURL('/');
  expect(await pending(page)).toBeNull();

  await other.goto('/login/');
  await fillLogin(other, daniel);
  for (const tab of [page, reader]) {
    const header = tab.getByRole('banner');
    // This link has another address for signed-in owners, so the tab has loaded again with the new account.
    await expect(header.getByRole('link', { name: 'Raz i Zoz' })).not.toHaveAttribute('href', '/ask-a-vet/');
    await header.getByRole('button', { name: 'account' }).click();
    await expect(header.getByRole('button', { name: 'Log out' })).toBeVisible();
    expect(await tab.evaluate(() => JSON.parse(localStorage.getItem('user')!).id)).toBe(daniel.id);
  }
  await expect(reader).toHaveURL('/about/');
});

test('tabs that renew expired tokens at the same time stay signed in with the same new tokens', async ({
  page,
  context,
  world,
}) => {
  await signIn(page, world, emma);
  await page.goto('/about/');
  const token = (tab: Page) => tab.evaluate(() => localStorage.getItem('access_token')!);
  const old = await token(page);
  await page.evaluate(() => localStorage.setItem('oauth_updated_at', '1'));
  world.answer({ call: 'POST /oauth/v2/token', delay: 500 });
  const tabs = [page, await context.newPage(), await context.newPage()];
  await Promise.all(tabs.map((tab) => tab.goto('/settings/')));
  for (const tab of tabs) await expect(tab.locator('#settings_logout')).toBeVisible();
  // A refresh token works only once. A tab that has tried the old one has to take over the new tokens.
  for (const tab of tabs) await expect.poll(() => token(tab)).toBe(await token(page));
  expect(await token(page)).not.toBe(old);
});

test('a paid question can be published after the owner logs in again, and no other owner sees it', async ({
  page,
  world,
}) => {
  const reminder = page.getByRole('button', { name: /Your question isn't published yet/ });
  const header = page.getByRole('banner');
  const openMenu = () => header.getByRole('button', { name: 'account' }).click();
  const logOut = async () => {
    await openMenu();
    await header.getByRole('button', { name: 'Log out' }).click();
    await openMenu();
    await header.getByText('Log in').click();
  };
  await signIn(page, world, emma);
  await askForFiveDollars(page);
  await typeCard(page);
  world.answer({ call: 'PUT /publish', status: 503, times: 1 });
  await page.getByRole('button', { name: 'Pay $5.00' }).click();
  const publish = page.getByRole('button', { name: 'Publish my question' });
  await expect(publish).toBeVisible();

  // The sign-in expires. After the login, the owner is on the same page again.
  world.accounts.expireTokens(world.accounts.ofEmail(emma.email)!);
  await publish.click();
  await fillLogin(page, emma);
  await expect(publish).toBeVisible();

  await logOut();
  await fillLogin(page, daniel);
  await expect(page).toHaveURL('/educational-center/questions/');
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await expect(reminder).toBeHidden();
  await logOut();
  await fillLogin(page, emma);
  await reminder.click();
  await expect(page.getByRole('heading', { name: 'Your question is on its way' })).toBeVisible();
  expect(world.questions.list.at(-1)!.publishedAt).toBeTruthy();
  expect(world.payments.charges).toHaveLength(1);
});

test('a question that no longer exists in the service is sent as a new one', async ({ page, world }) => {
  await signIn(page, world, emma);
  await page.goto('/ask-an-expert/options/');
  await page.evaluate(() => {
    const record = { question: 'Why does she sneeze?', specialty: -1, questionId: 99_999, isSaved: true };
    sessionStorage.setItem('pendingQuestion', JSON.stringify(record));
  });
  await page.reload();
  await page.getByRole('button', { name: 'Ask now for $5' }).click();
  await expect.poll(() => world.calls('POST /api/forum/questions')).toHaveLength(1);
  await expect(page).toHaveURL(`/question/payment/?id=${world.questions.list.at(-1)!.id}`);
});

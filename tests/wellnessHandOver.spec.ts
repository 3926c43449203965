import type { Page } from '@playwright/test';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { test as phoneTest } from './support/phone';
import { people, signIn } from './support/signIn';

const plan = '/hollenby-pet-wellness-plan';
const membersPage = (page: Page) => page.getByRole('heading', { name: 'Your Pet Wellness Plan' });
const landingPage = (page: Page) => page.getByRole('heading', { name: 'Pet Wellness Plan', exact: true });

/** Gives Emma the wellness plan, and signs her in. */
async function signInMember(page: Page, world: World, wellness_setup_complete: boolean): Promise<void> {
  const account = world.accounts.ofEmail(people.emma.email)!;
  Object.assign(account, { has_wellness_plan: true, wellness_setup_complete });
  await signIn(page, world);
}

for (const { address, isSetUp = false } of [
  { address: '/claims/?page=2' },
  { address: '/anything/' },
  { address: '/dashboard/', isSetUp: true },
  { address: '/dashboard/' },
  { address: '/onboarding/2/' },
]) {
  const who = isSetUp ? 'a member' : 'a member without a finished setup';
  test(`${who} who opens ${address} is signed in on the plan’s own site`, async ({ page, world }) => {
    await signInMember(page, world, isSetUp);
    const addresses: string[] = [];
    page.on('request', (request) => addresses.push(request.url()));
    await page.goto(plan + address);
    await expect(membersPage(page)).toBeVisible();
    const [call] = world.calls('POST /wellness-site/autologin');
    expect(Object.keys(call!.body)).toEqual(['token']);
    const token = String(call!.body.token);
    expect(world.accounts.ofToken(token)?.email).toBe(people.emma.email);
    const elsewhere = addresses.filter((asked) => !asked.includes('/-/brindlo'));
    expect(elsewhere.filter((asked) => asked.includes(token))).toEqual([]);
  });
}

test('the landing page opens without a sign-in, for members too', async ({ page, world }) => {
  await signInMember(page, world, true);
  await page.goto(`${plan}/`);
  await expect(landingPage(page)).toBeVisible();
  expect(world.calls('POST /wellness-site')).toHaveLength(0);
});

test('a visitor who opens a page for members sees the landing page of the plan’s site', async ({
  page,
  world,
}) => {
  await page.goto(`${plan}/claims/`);
  await expect(landingPage(page)).toBeVisible();
  expect(world.calls('POST /wellness-site')).toHaveLength(0);
});

test('a member who has finished the setup cannot open it again, and an invalid link signs them out', async ({
  page,
  world,
}) => {
  await signInMember(page, world, true);
  await page.goto(`${plan}/onboarding/0/`);
  await expect(page).toHaveURL('/');
  await page.goto(`${plan}/onboarding/0/?autoLogin=0ne-time`);
  await expect(landingPage(page)).toBeVisible();
  expect(world.calls('POST /wellness-site')).toHaveLength(0);
});

test('an owner goes back from the plan’s site to the part of the list that was on screen', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/educational-center/questions/');
  await page.getByRole('button', { name: 'Show more questions' }).click();
  await expect(page).toHaveURL('/educational-center/questions/2/');
  await page.evaluate((address) => void app.navigate(address), `${plan}/claims/`);
  await expect(membersPage(page)).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/educational-center/questions/2/');
  await expect(page.getByRole('heading', { name: 'Answers' }).first()).toBeVisible();
});

test('the relay page sends an access token only to the plan’s site', async ({ page, services, world }) => {
  const site = `${services.origin}/-/wellness-site/autologin`;
  await page.goto('/wellness.html?url=https://elsewhere.test/autologin#token=t0ken');
  await page.goto(`/wellness.html?url=${site}`);
  expect(world.calls('POST /')).toHaveLength(0);
  await page.goto('about:blank');
  await page.goto(`/wellness.html?url=${site}#token=t0ken`);
  await expect(membersPage(page)).toBeVisible();
  expect(world.calls('POST /wellness-site/autologin')[0]!.body).toEqual({ token: 't0ken' });
});

phoneTest(
  'the phone app opens the relay page in the browser of the phone',
  async ({ phone, page, services, world }) => {
    await signIn(page, world);
    await phone.open('profile/');
    const profile = page.getByRole('heading', { name: 'Emma Carter' });
    await expect(profile).toBeVisible();
    for (const times of [1, 2]) {
      await page.evaluate((address) => void app.navigate(address), `${plan}/claims/`);
      await expect.poll(() => phone.calls('browser.open')).toHaveLength(times);
    }
    const [address] = phone.calls('browser.open')[0] as string[];
    const [relay, token] = address!.split('#token=');
    expect(relay).toBe(`${services.origin}/wellness.html?url=${services.origin}/-/wellness-site/autologin`);
    expect(world.accounts.ofToken(token)?.email).toBe(people.emma.email);
    await expect(profile).toBeVisible();
    await page.goBack();
    await expect(page).toHaveURL(/#profile\/$/);
    await expect(profile).toBeVisible();
  },
);

/*
 * Covers the ways in which people find a practice and join it: the search with its list and map,
 * the invitation of a vet, the choice of a practice nearby, and the page of a single practice.
 * Visitors can also start there and join by signing up or logging in, so their wish has to survive
 * the steps in between. The tests change the practices in `world` before a page loads them, then
 * compare the screen with the requests received and with the practice stored in the account.
 * Several buttons are pressed twice to show that only one request goes out.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { fillLogin, people, signIn } from './support/signIn';

const riverside = 'Riverside Animal Clinic';
const map = (page: Page) => page.locator('.leaflet-container');
const banner = (page: Page) => page.locator('#errormanager');

test('an owner finds a practice in the list and on the map, and asks to be connected', async ({
  page,
  world,
}) => {
  // The tags must later appear as plain characters, because the street is text and not HTML.
  world.practices.find(501)!.street = '<b>1420</b> NW Lovejoy St';
  // Without a latitude, a practice has no place on the map but still belongs in the list. That is
  // why there are 3 entries and only 2 pins below.
  world.practices.find(502)!.latitude = '';
  await signIn(page, world);
  await page.goto('/practices/');
  // The `&` also separates parameters in an address. The message must repeat the whole text, so
  // nothing after the sign may get lost.
  await page.getByLabel('Vet or practice').fill('97209 & portland');
  await page.getByRole('button', { name: 'Search' }).last().click();
  await expect(page.getByText('Sorry, no results found for "97209 & portland"')).toBeVisible();

  await page.getByLabel('Search by vet').fill('portland 97209');
  await page.getByLabel('Search by vet').press('Enter');
  const found = page.getByRole('main').getByRole('listitem');
  await expect(found).toHaveCount(3);
  await expect(map(page).locator('.mapPin')).toHaveCount(2);
  await expect(map(page).locator('img.leaflet-tile-loaded').first()).toBeVisible();
  // Opens the pin with the keyboard instead of the mouse.
  await map(page).getByTitle('Northwest Emergency Vets').press('Enter');
  await expect(map(page).getByText('1945 NW Pettygrove St')).toBeVisible();
  await found.getByRole('button', { name: `${riverside} - Hannah Lindqvist`, exact: true }).click();
  await expect(map(page).getByText('<b>1420</b> NW Lovejoy St')).toBeVisible();
  // Choosing a practice in the list replaces the details that were open on the map, so only one
  // address is visible.
  await expect(map(page).getByText('1945 NW Pettygrove St')).toBeHidden();

  // The second press comes at once, perhaps before the answer to the first. The count below must
  // still be 1.
  await page.getByRole('button', { name: `Connect: ${riverside}` }).dblclick();
  await expect(found.filter({ hasText: riverside })).toContainText('Requested');
  await expect(banner(page)).toContainText(`We asked ${riverside}`);
  expect(world.calls('PUT /api/vetspractices/501/connect')).toHaveLength(1);
});

test('an owner who does not find their vet sends an invitation', async ({ page, world }) => {
  await signIn(page, world);
  // Only the first search fails, so the button in the error message can repeat it successfully.
  world.answer({ call: 'GET /vetspractices/search', status: 503, times: 1 });
  await page.goto('/practices/search/?query=Dr.%20Nobody');
  const failure = page.getByRole('alert').filter({ hasText: "We couldn't load the practices." });
  await expect(page.locator('.loading')).toBeHidden();
  await failure.getByRole('button').click();
  await page.getByRole('button', { name: 'Invite your vet' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Name of your vet').fill('Dr. Ada Byrne');
  await dialog.getByRole('button', { name: 'Send invite' }).click();
  await expect(dialog.getByText('Please enter a valid email address.')).toBeVisible();
  await dialog.getByLabel('Email').fill('ada@byrne-vets.test');
  await dialog.getByRole('button', { name: 'Send invite' }).click();
  await expect(dialog).toBeHidden();
  await expect(banner(page)).toContainText('Your invite was sent');
  // The attempt without an email address reached the server as well and is at position 0, so the
  // complete invitation is at position 1. Fields that were left empty are sent as empty texts.
  expect(world.calls('POST /api/practices/invite')[1]!.body).toEqual({
    name: 'Dr. Ada Byrne',
    zipCode: '',
    email: 'ada@byrne-vets.test',
    phoneNumber: '',
  });
});

test('an owner joins a practice nearby after a refusal, and later changes to another one', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/practice/?id=501');
  await expect(page.getByRole('button', { name: 'Connect', exact: true })).toBeEnabled();
  await page.goto('/practices/match/');
  const next = page.getByRole('button', { name: 'Continue' });
  // Nothing is selected yet, so the page must ask for a choice instead of moving on.
  await next.click();
  await expect(banner(page)).toContainText('You must select a practice');

  await page.getByLabel('Pearl Paws').check();
  // Selecting a second practice has to clear the first, as an owner can join only one at a time.
  await page.getByLabel(riverside).check();
  await expect(page.getByLabel('Pearl Paws')).not.toBeChecked();
  // Refuses the first request to join. The next one gets the normal answer.
  world.answer({
    call: 'GET /practices/501/join',
    status: 409,
    body: { meta: { message: 'This practice takes no new pets.' } },
    times: 1,
  });
  await next.click();
  await expect(banner(page)).toContainText('This practice takes no new pets.');
  // A practice that refused the owner must not be remembered in the browser.
  expect(await page.evaluate(() => localStorage.getItem('practice'))).toBeNull();

  await next.dblclick();
  await expect(page.getByRole('heading', { name: `connected to ${riverside}` })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Go to my profile' })).toBeVisible();
  // One request was refused and one was accepted. The double click must not add a third.
  expect(world.calls('GET /practices/501/join')).toHaveLength(2);
  expect(world.accounts.ofEmail(people.emma.email)!.practice!.id).toBe(501);
  // The page must still know the practice when it starts again without the steps before it.
  await page.reload();
  await expect(page.getByRole('heading', { name: `connected to ${riverside}` })).toBeVisible();

  await page.goto('/practice/?id=501');
  await expect(page.getByRole('button', { name: 'Your practice' })).toBeDisabled();
  await page.goto('/practices/match/');
  // The owner belongs to this practice by now, so choosing it again only gives a message.
  await page.getByLabel(riverside).check();
  await next.click();
  await expect(banner(page)).toContainText('You already belong to this practice.');

  await page.goto('/practice/?id=502');
  await page.getByRole('button', { name: 'Connect', exact: true }).click();
  await expect(page.getByRole('link', { name: 'Go to my profile' })).toBeVisible();
  // Returns to the page of the practice that the owner has just joined. The button must show the
  // new state, not the one from before the change.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Your practice' })).toBeDisabled();
});

test('a visitor reads about a practice and joins it with a new account', async ({ page, world }) => {
  // Both values are treated as plain text: the tags stay readable, and an address that isn't a web
  // address is displayed without becoming a link.
  Object.assign(world.practices.find(501)!, {
    info: 'Cats <i>and</i> dogs',
    website: 'javascript:alert(1)',
  });
  await page.goto('/practice/?id=501');
  await expect(page).toHaveTitle(`${riverside} | Brindlo`);
  await expect(page.getByText('Cats <i>and</i> dogs')).toBeVisible();
  await expect(page.getByText('javascript:alert(1)')).toBeVisible();
  // A name given as text matches any part of a link's name, so this finds any link that contains
  // `javascript:`.
  await expect(page.getByRole('link', { name: 'javascript:' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Connect with this practice' }).click();
  await expect(page.getByText('connect with your practice')).toBeVisible();

  await page.getByLabel('First name').fill('Nina');
  await page.getByLabel('Last name').fill('Okafor');
  await page.getByLabel('Email').fill('nora@brindlo.test');
  await page.getByLabel('Password').fill('purring-loudly');
  await page.getByLabel('Zip code').fill('97201');
  await page.getByRole('button', { name: 'Create account' }).click();
  await expect(page.getByRole('heading', { name: `connected to ${riverside}` })).toBeVisible();
  // The practice that the visitor chose before signing up has to be stored with the new account.
  expect(world.accounts.ofEmail('nora@brindlo.test')!.practice!.id).toBe(501);
});

test.describe('a visitor with an account who wants to join a practice', () => {
  // Each test starts on the login page and gets there through the practice's own button, so that
  // the app knows which practice the visitor wants to join.
  test.beforeEach(async ({ page }) => {
    await page.goto('/practice/?id=502');
    await page.getByRole('button', { name: 'Connect with this practice' }).click();
    await page.getByRole('main').getByRole('link', { name: 'Log in' }).click();
  });

  test('joins it by logging in', async ({ page, world }) => {
    const emma = world.accounts.ofEmail(people.emma.email)!;
    // Gives the account another practice first, to show that the login replaces it. `emma` is the
    // stored account itself, so the last line reads the change from the same object.
    emma.practice = { id: 501, name: riverside };
    await fillLogin(page, people.emma);
    await expect(page.getByRole('heading', { name: 'connected to Pearl Paws' })).toBeVisible();
    expect(emma.practice.id).toBe(502);
  });

  test('sees a message when the practice accepts no new pets', async ({ page, world }) => {
    const body = { meta: { message: 'This practice takes no new pets.' } };
    // The answer is prepared before the login, because the request to join follows without another
    // press.
    world.answer({ call: 'GET /practices/502/join', status: 409, body });
    await fillLogin(page, people.emma);
    await expect(page.getByRole('heading', { name: 'Pearl Paws' })).toBeVisible();
    await expect(banner(page)).toContainText('This practice takes no new pets.');
  });

  test('stays in their own practice if they are a vet', async ({ page, world }) => {
    await fillLogin(page, people.hannah);
    await expect(page.getByRole('heading', { name: 'Pearl Paws' })).toBeVisible();
    await expect(page.getByRole('button', { name: /^Connect/ })).toHaveCount(0);
    // The vet's own practice must be unchanged, although the visit began with the wish to join
    // another one.
    expect(world.accounts.ofEmail(people.hannah.email)!.practice!.id).toBe(501);
  });
});

test('a practice has a map of its location, and no map when the location is unknown', async ({
  page,
  world,
}) => {
  world.practices.find(505)!.latitude = '';
  // Returns the parameters of the latest request for a place on the map, or `undefined` if there
  // was none. It is a function so that each round of the loop gets the request of its own page.
  const asked = () => world.received.filter(({ path }) => /maps\/(lookup|search)/.test(path)).at(-1)?.query;
  // The first practice is looked up by its OpenStreetMap number, and the second is searched for by
  // its address.
  for (const [id, name, query] of [
    [2, 'Alberta Street Cat Clinic', { osm_ids: 'N1002' }],
    [507, 'South Congress Animal Hospital', { q: '1603 S Congress Ave, Austin, TX 78704' }],
  ] as const) {
    await page.goto(`/practice/?id=${id}`);
    // The pin appears only once the place is known, so the request has arrived by the time the
    // test reads it.
    await map(page).getByTitle(name).click();
    await expect(map(page).getByRole('link', { name: 'Go there' })).toBeVisible();
    expect(asked()).toMatchObject(query);
  }
  for (const id of [3, 505]) {
    await page.goto(`/practice/?id=${id}`);
    await expect(page.getByRole('heading', { name: 'Opening hours' })).toBeVisible();
    // Waits for the end of loading, because a map that is merely late would also count as zero.
    await expect(page.locator('.loading')).toBeHidden();
    await expect(map(page)).toHaveCount(0);
  }
  await page.goto('/practice/?id=999');
  // Accepts several wordings, in capitals or small letters, for a practice that doesn't exist.
  await expect(page.getByRole('heading', { name: /not found|can't find|lost/i })).toBeVisible();
});

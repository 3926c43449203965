import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { test as phoneTest } from './support/phone';
import { people, signIn } from './support/signIn';

const main = (page: Page) => page.getByRole('main');
const heading = (page: Page) => page.getByRole('heading', { level: 1 });
const follow = (page: Page, address: string) => page.evaluate((to) => void app.navigate(to), address);

/** Makes random moves between pages. After each one, compares the current page with the test's own history list. */
async function wander(page: Page, seed: number): Promise<void> {
  let state = seed;
  const random = (limit: number) => {
    state = (state * 1103515245 + 12345) % 2147483648;
    return Math.floor((state / 2147483648) * limit);
  };
  const names = ['about', 'faqs', 'disclaimer', 'return-policy', 'login'];
  let entries = [{ address: 'about/', name: 'about' }];
  let place = 0;
  const seen = () =>
    page.evaluate(() => {
      const { history, actualPage } = globalThis.app ?? {};
      return { address: history?.getFragment(), name: actualPage?.name };
    });
  const moves: string[] = [];
  for (let move = 0; move < 40; move += 1) {
    await expect.poll(seen, moves.join(', ')).toEqual(entries[place]);
    if (random(10) === 0) {
      moves.push('reload');
      await page.reload();
      continue;
    }
    if (random(3) === 0) {
      const by = random(5) - 3;
      if (!by || !entries[place + by]) continue;
      place += by;
      moves.push(`${by}`);
      await page.evaluate((steps) => history.go(steps), by);
      continue;
    }
    const [trigger, replace] = [random(2) === 0, random(3) === 0];
    const name = trigger ? names[random(names.length)]! : entries[place]!.name;
    const address = trigger ? `${name}/` : `${name}/?x=${random(3)}`;
    if (address === entries[place]!.address) continue;
    place += Number(!replace);
    entries = replace
      ? entries.with(place, { address, name })
      : [...entries.slice(0, place), { address, name }];
    moves.push(`${trigger ? 'to' : 'rename'} ${address}${replace ? ' in place' : ''}`);
    await page.evaluate(([to, options]) => void app.navigate(`/${to}`, options), [
      address,
      { trigger, replace, params: { transition: 'none' } },
    ] as const);
  }
}

for (const seed of [7919, 15838]) {
  test(`back and forward lead to the right pages after random moves (seed ${seed})`, async ({ page }) => {
    await page.goto('/about/');
    await wander(page, seed);
  });

  phoneTest(
    `back and forward lead to the right pages in the phone app (seed ${seed})`,
    async ({ phone, page }) => {
      await phone.open('about/');
      await wander(page, seed);
    },
  );
}

test('two filtered lists with the same address stay separate pages in the history', async ({ page }) => {
  const choose = async (listing: string, name: string) => {
    await follow(page, `/educational-center/${listing}/`);
    await page.getByRole('complementary').getByRole('button', { name, exact: true }).click();
  };
  const filter = (name: string) => page.getByRole('button', { name: `Remove ${name}` });
  await page.goto('/about/');
  await expect(heading(page)).toBeVisible();
  await choose('questions', 'Cat');
  await expect(filter('Cat')).toBeVisible();
  await choose('articles', 'Dog');
  await expect(filter('Dog')).toBeVisible();
  await page.goBack();
  await expect(filter('Cat')).toBeVisible();
  await page.goForward();
  await expect(filter('Dog')).toBeVisible();
});

for (const width of [390, 800, 1280]) {
  test(`a page that loads slowly opens at its top in a window of ${width} px`, async ({ page, world }) => {
    await page.setViewportSize({ width, height: 600 });
    await page.goto('/return-policy/');
    await main(page).hover();
    await page.mouse.wheel(0, 150);
    world.answer({ call: 'GET /api/medication/', delay: 500 });
    await follow(page, '/pet-medication/carprofen');
    await expect(heading(page)).toHaveText('Carprofen');
    // Nothing covers the heading.
    await heading(page).click({ trial: true, timeout: 1000 });
    await expect(heading(page)).toBeInViewport({ ratio: 1 });
  });
}

test('a late response changes only its own page, which is complete after going back', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  world.answer({ call: 'GET /api/practices/501', delay: 1000, times: 1 });
  await page.goto('/about/');
  await expect(page).toHaveTitle(/^About/);
  const practice = page.waitForRequest(/practices\/501/);
  await follow(page, '/practice/?id=501');
  const answer = (await practice).response();
  await follow(page, '/faqs/');
  await answer;
  await expect(heading(page)).not.toHaveText(/Riverside/);
  await expect(page).not.toHaveTitle(/Riverside/);
  await page.goBack();
  await expect(heading(page)).toHaveText(/Riverside/);
  await expect(page).toHaveTitle(/Riverside/);
  await page.goBack();
  await expect(page).toHaveTitle(/^About/);

  await follow(page, '/profile/');
  await expect(main(page)).toContainText('Emma');
  await follow(page, '/profile/edit/');
  await page.getByLabel('First name').fill('Emmeline');
  world.answer({ call: 'POST /profile', delay: 1000, times: 1 });
  const saved = page.waitForResponse((answer) => answer.request().method() === 'POST');
  await page.getByRole('button', { name: /Save/ }).click();
  await follow(page, '/faqs/');
  await saved;
  await expect(page).toHaveURL('/faqs/');
  await page.goBack();
  await expect(page).toHaveURL('/profile/');
  await expect(main(page)).toContainText('Emmeline');
});

test('an owner renames a pet, and the previous page shows the new name', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/pet/choose/');
  await expect(main(page).getByText('Biscuit')).toBeVisible();
  await follow(page, `/pet/profile/edit/?id=${world.pets.ofOwner(people.emma.id)[0]!.id}`);
  await page.getByLabel('Name').fill('Cookie');
  await page.getByRole('button', { name: /Save/ }).click();
  await expect(main(page).getByText('Cookie')).toBeVisible();
  await expect(main(page).getByText('Biscuit')).toBeHidden();
});

test('a page that the browser has kept shows a pet that was renamed after it', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/profile/');
  const pets = main(page).getByRole('link', { name: /Biscuit|Rufus/ });
  await expect(pets).toContainText('Biscuit');
  world.pets.find(301)!.name = 'Rufus';
  await page.evaluate(() => {
    // A later document in the same tab, on which the pet was renamed, has removed the outdated responses.
    localStorage.removeItem('responseCache');
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  });
  await expect(pets).toContainText('Rufus');
});

test('a page that the browser has kept still has the question in its floating panel', async ({ page }) => {
  await page.goto('/question/?id=221');
  const question = page.locator('.floatWidget__placeholder').getByRole('textbox');
  await question.fill('Why does Momo sneeze at night?');
  await page.evaluate(() => void dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })));
  await expect(question).toHaveValue('Why does Momo sneeze at night?');
});

test('an expert changes their name, and the previous page shows the new name', async ({ page, world }) => {
  await signIn(page, world, people.hannah);
  await page.goto(`/expert/profile/?id=${people.hannah.id}`);
  await expect(heading(page)).toContainText('Hannah');
  await follow(page, '/profile/edit/');
  await page.getByLabel('First name').fill('Johanna');
  await page.getByRole('button', { name: /Save/ }).click();
  await expect(page).toHaveURL(/expert/);
  await expect(heading(page)).toContainText('Johanna');
});

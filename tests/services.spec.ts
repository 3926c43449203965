import type { Page } from '@playwright/test';
import type { World } from '../services/world';
import { expect, test } from './support/app';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).first();
const dialog = (page: Page) => page.getByRole('dialog');

/** Returns the events that analytics has received, each as "category / action / label". */
const events = (world: World) =>
  world
    .calls('POST /-/analytics')
    .filter(({ body }) => body.type === 'event')
    .map(({ body }) => [body.category, body.action, body.label].join(' / '));

test.describe('with the stores switched on', () => {
  test.beforeEach(({ services }) => {
    services.settings = { SERVICES: 'true' };
  });

  test('a visitor finds a service and calls the nearest store', async ({ page, world }) => {
    await page.goto('/services/?scrollTo=services__dogWash');
    await expect(heading(page, 'Self-Serve Dog Wash')).toBeInViewport();
    await page.getByRole('link', { name: 'Learn More' }).nth(1).click();
    await expect(page).toHaveURL('/services/grooming/');
    await expect(page).toHaveTitle('Grooming without the drama | Brindlo');
    await expect.poll(() => events(world)).toContain('services / click / Learn more on Grooming');

    const cats = page.locator('summary', { hasText: 'Cat Grooming Services' });
    await cats.click();
    await expect(page.getByText('Kitten bath')).toBeVisible();
    await expect(page.getByText('Puppy bath')).toBeHidden();
    await expect(cats).toBeInViewport();

    const book = page.getByRole('button', { name: 'Book an Appointment' });
    await book.click();
    await expect(dialog(page)).toHaveAccessibleName('Give us a call at one of our locations');
    const call = dialog(page).getByRole('link', { name: '(760) 555-0122' });
    await expect(call).toHaveAttribute('href', 'tel:+1-760-555-0122');
    await dialog(page).getByRole('button', { name: 'Close' }).click();
    await expect(book).toBeFocused();

    await book.click();
    await dialog(page).getByRole('link', { name: 'Poway, CA' }).click();
    await expect(page).toHaveURL('/locations/poway/');
    await expect(dialog(page)).toBeHidden();
    await expect(heading(page, /in your Poway neighborhood/)).toBeVisible();
    await expect
      .poll(() => events(world))
      .toEqual(
        expect.arrayContaining([
          'grooming / open-modal-phone / ',
          'grooming / book-phone-clicked-clicked / ',
        ]),
      );
  });

  for (const [path, button, title, number] of [
    ['services/day-care', 'Book Now', 'Give us a call at one of our locations', '(760) 555-0121'],
    ['services/dog-training', 'Call for details', 'Give us a call at one of our locations', '(858) 555-0131'],
    ['services/vet-services', 'Book your in-home vet appointment', 'Call Us At', '(858) 555-0117'],
    ['locations/poway', 'Book Now', 'Give us a call at our Poway location', '(858) 555-0131'],
    ['locations/san-marcos', 'Book Now', 'Give us a call at our San Marcos location', '(760) 555-0122'],
  ] as const) {
    test(`the button on /${path}/ shows the right phone number`, async ({ page }) => {
      await page.goto(`/${path}/`);
      await page.getByRole('button', { name: button }).first().click();
      await expect(dialog(page)).toHaveAccessibleName(title);
      await expect(dialog(page).getByRole('link', { name: number })).toBeVisible();
    });
  }

  test('an owner reads which symptoms are urgent', async ({ page }) => {
    await page.goto('/services/vet-services/');
    await page.getByRole('button', { name: 'these symptoms' }).click();
    await expect(dialog(page).getByRole('listitem')).toHaveCount(9);
  });

  test('the call tracking service replaces the phone numbers of the stores on each page', async ({
    page,
    services,
  }) => {
    services.settings = { SERVICES: 'true', CALL_TRACKING_SCRIPT_URL: 'https://calls.example/swap.js' };
    let loads = 0;
    await page.route('https://calls.example/swap.js', (route) => {
      loads += 1;
      return route.fulfill({
        contentType: 'text/javascript',
        body: `globalThis.CallTrk = { swap() {
          for (const link of document.querySelectorAll('a[href="tel:+1-858-555-0131"]')) link.textContent = '(858) 555-0999';
        } };`,
      });
    });
    await page.goto('/services/day-care/');
    const tracked = page.getByRole('link', { name: '(858) 555-0999' });
    await expect(tracked).toBeVisible();
    await page.getByRole('button', { name: 'Book Now' }).first().click();
    await expect(dialog(page).getByRole('link', { name: '(858) 555-0999' })).toBeVisible();
    await dialog(page).getByRole('button', { name: 'Close' }).click();
    await page.getByRole('contentinfo').getByRole('link', { name: 'Dog Training' }).click();
    await expect(heading(page, 'Good manners')).toBeVisible();
    await expect(tracked).toBeVisible();
    expect(loads).toBe(1);
  });

  test('the page of a store shows more when its details are switched on', async ({ page, services }) => {
    await page.goto('/locations/san-marcos/');
    const links = page.locator('.module__navHorizontalScroll').getByRole('link');
    await expect(links).toHaveCount(4);
    await expect(page.getByRole('main').getByText(/day ?care/i)).toHaveCount(0);

    services.settings = { SERVICES: 'true', ENABLE_DISPLAY_LOCATION_INFO: 'true' };
    await page.reload();
    await expect(links).toHaveCount(6);
    await page.getByRole('button', { name: 'Book Appointment' }).click();
    await expect(dialog(page)).toHaveAccessibleName('Book a visit at home');
    await dialog(page).getByRole('button', { name: 'Close' }).click();
    await page.getByRole('link', { name: 'Learn More About Membership' }).click();
    await expect(page).toHaveURL('/membership/');
  });
});

test('when the stores are switched off, their pages are not found', async ({ page }) => {
  await page.goto('/locations/poway/');
  await expect(heading(page, /not found|can't find|lost/i)).toBeVisible();
});

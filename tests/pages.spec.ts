import { expect, test } from './support/app';
import { test as phoneTest } from './support/phone';

test('the footer leads to the information pages', async ({ page }) => {
  await page.goto('/contact-us/');
  const footer = page.getByRole('contentinfo');
  for (const [link, title] of [
    ['About us', 'About Brindlo'],
    ['Advertisers', 'Advertise on Brindlo'],
    ['Privacy Policy', 'Brindlo Privacy Policy'],
    ['Disclaimer', 'Brindlo disclaimer'],
    ['Contact us', 'General Questions'],
  ] as const) {
    await footer.getByRole('link', { name: link, exact: true }).click();
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
  }
});

test('only one expert’s story is open at a time, also after quick taps', async ({ page }) => {
  await page.goto('/');
  // A real click could miss its button, because a story that opens moves the other buttons.
  const tap = (name: string) => page.getByRole('button', { name }).dispatchEvent('click');
  for (const name of ['Hannah Lindqvist', 'George Whitfield', 'Hannah Lindqvist', 'George Whitfield'])
    await tap(name);
  await expect(page.locator('.bio')).toContainText('a cat of nineteen');
  await expect(page.getByRole('button', { expanded: true })).toHaveCount(1);
});

test('a visitor can open the live chat on the contact page', async ({ page, services }) => {
  services.settings = { LIVE_CHAT_SITE: '42', LIVE_CHAT_SCRIPT: 'https://live-chat.example/tag.js' };
  await page.route('https://live-chat.example/tag.js?site=42', (route) =>
    route.fulfill({
      contentType: 'text/javascript',
      body: 'document.getElementById("brindloContactUsChat").innerHTML = "<button>Chat with us</button>"',
    }),
  );
  await page.goto('/contact-us/');
  await expect(page.getByRole('button', { name: 'Chat with us' })).toBeVisible();
});

phoneTest(
  'the table of contents of a long page leads to its sections in the phone app',
  async ({ page, phone }) => {
    await phone.open('privacy-policy/');
    const section = page.getByRole('heading', { name: '11. Your rights' });
    await expect(section).not.toBeInViewport();
    await page.getByRole('link', { name: 'Your rights' }).tap();
    await expect(section).toBeInViewport();
    await expect(section).toBeFocused();
    await expect(page).toHaveURL(/#privacy-policy\/$/);
  },
);

/*
 * Plays the phone around the app and checks how the app reacts to it: the back button, a lost
 * connection, messages, the update dialog and the status bar. The tests drive one page in two
 * ways: `page` presses and reads what is on the screen, while `phone` sends what the device would
 * send and lists the calls that the app made to it. `world` holds the data behind the app's
 * requests. What a start depends on, such as the sign-in, the available update or a prepared
 * answer, must be in place before the step that makes the app ask for it.
 */
import { expect, test } from './support/phone';
import { people, signIn } from './support/signIn';

test('the back button closes a dialog, goes back to the first page, and there leaves the app', async ({
  phone,
  page,
  world,
}) => {
  await signIn(page, world);
  // Set before the app opens, so that the update dialog is on the screen when the first press of
  // the back button arrives.
  world.appUpdate = { update: 'recommended', msg: 'Chats load faster.' };
  await phone.open('settings/');
  await expect(page.getByRole('dialog')).toBeVisible();
  await phone.pressBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(phone.calls('exitApp')).toHaveLength(0);

  // Puts a second page on top of the settings page, so that the next two presses have different
  // results: the first leads from the profile to the settings, and the second finds no earlier
  // page and leaves the app.
  await page.evaluate(() => app.navigate('/profile/'));
  await expect(page).toHaveURL(/#profile\//);
  await phone.pressBack();
  await expect(page).toHaveURL(/#settings\//);
  await phone.pressBack();
  // The call can arrive a moment after the press, so the check is repeated until there is exactly
  // one.
  await expect.poll(() => phone.calls('exitApp')).toHaveLength(1);
});

test('the back button closes the table of contents before it leaves the page', async ({ phone, page }) => {
  await phone.open('breed/beagle/');
  await page.getByRole('button', { name: 'On this page' }).click();
  const contents = page.getByRole('navigation', { name: 'On this page' });
  await expect(contents).toBeVisible();
  await phone.pressBack();
  await expect(contents).toBeHidden();
  expect(phone.calls('exitApp')).toHaveLength(0);
});

test('without a connection, the phone asks whether to try again until the user cancels', async ({
  phone,
  page,
}) => {
  await phone.open('login/');
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  // The numbers are the positions of the buttons in "Try Again,Cancel", counted from 1. Each
  // question takes the next one: 1 and 1 try again, and 2 cancels, which makes three questions. If
  // the app asked a fourth time, the list would be empty and the count below would be wrong.
  const answers = [1, 1, 2];
  phone.answer('dialogs.confirm', () => answers.shift());
  await phone.loseNetwork();
  await expect.poll(() => phone.calls('dialogs.confirm')).toHaveLength(3);
  expect(phone.calls('dialogs.confirm')[0]).toEqual([
    'There is a network problem',
    'Connection Problem',
    'Try Again,Cancel',
  ]);
  await phone.findNetwork();
  expect(phone.calls('dialogs.confirm')).toHaveLength(3);
});

test('a page that failed to load loads by itself when the connection is back', async ({
  phone,
  page,
  world,
  context,
  baseURL,
}) => {
  await signIn(page, world);
  const question = page.getByRole('heading', { name: 'Why does my dog scratch' });
  const failure = page.getByText("This page didn't load");
  const services = /\/api\//;
  // Breaks only the requests for data. The app's own scripts still load, so it can show the
  // failure message.
  await page.route(services, (route) => route.abort());
  await phone.open('question/?id=206');
  await expect(failure).toBeVisible();
  // The connection comes back while another page is showing, so the failed page has to load anew
  // when the user returns to it.
  await page.evaluate(() => app.navigate('/about/'));
  await expect(page.getByRole('heading', { name: 'About Brindlo' })).toBeVisible();
  // The requests must work again before the app hears about the connection, or its new attempt
  // would fail too.
  await page.unroute(services);
  await phone.findNetwork();
  await phone.pressBack();
  await expect(question).toBeVisible();

  await page.route(services, (route) => route.abort());
  await page.goto(`${baseURL}/question/?id=206`);
  await expect(failure).toBeVisible();
  await page.unroute(services);
  // The first request after the connection is back still fails.
  await page.route(/questions\/206\.json/, (route) => route.abort(), { times: 1 });
  // The browser is online at this point, so it has to go offline first: only a change makes it
  // tell the page that the connection is back. As one request still fails after that, the question
  // appears only if the app tries more than once.
  for (const isOffline of [true, false]) await context.setOffline(isOffline);
  await expect(question).toBeVisible();
});

test('a confirmation does not cover the menu, and disappears on the next page', async ({
  phone,
  page,
  world,
}) => {
  await signIn(page, world, people.hannah);
  await phone.open('settings/');
  const price = page.getByRole('spinbutton', { name: 'Price of a consultation' });
  await price.fill('30');
  // There is no button for saving: leaving the field brings up the confirmation.
  await price.blur();
  const confirmation = page.locator('#errormanager p');
  await expect(confirmation).toBeVisible();
  // The next page removes a confirmation only when people have had time to read it.
  await page.clock.setSystemTime(Date.now() + 5000);
  // This click is the check that nothing covers the menu, because Playwright doesn't press a
  // button while another element would receive the click.
  await page.getByRole('button', { name: 'menu' }).click();
  await page.getByRole('link', { name: 'Consultations' }).first().click();
  await expect(page.getByRole('heading', { name: 'Consultations', exact: true })).toBeVisible();
  await expect(confirmation).toBeHidden();
});

test('a user can postpone a recommended update', async ({ phone, page, world }) => {
  await signIn(page, world);
  world.appUpdate = {
    update: 'recommended',
    msg: '<b>Chats</b> load faster.<img src="x" onerror="hacked = 1">',
  };
  await phone.open('settings/');
  const dialog = page.getByRole('dialog', { name: 'A new version is ready' });
  await expect(dialog.locator('b')).toHaveText('Chats');
  // The bold text shows that the message is displayed as HTML. The picture in it has no valid
  // address, so its error handler would have created the global variable `hacked` if it had been
  // kept.
  expect(await page.evaluate(() => 'hacked' in globalThis)).toBe(false);
  await dialog.getByRole('button', { name: 'Later' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.locator('#modalmanager')).toHaveCSS('top', '50px');
});

test('a user cannot postpone a required update, only open the app store', async ({ phone, page, world }) => {
  await signIn(page, world);
  world.appUpdate = { update: 'required', msg: 'This version no longer works.' };
  await phone.open('settings/');
  const dialog = page.getByRole('dialog', { name: "It's time to update" });
  // A list of texts must match all buttons of the dialog, so this also proves that there is no
  // "Later".
  await expect(dialog.getByRole('button')).toHaveText(['Update now']);
  await dialog.getByRole('button').click();
  await expect
    .poll(() => phone.calls('browser.open'))
    .toEqual([[expect.stringMatching(/^market:/), '_system']]);
  await expect(dialog).toBeVisible();
});

test('people who are not signed in are not asked to update', async ({ phone, page, world }) => {
  await phone.open('login/');
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  // Checked after the login page has appeared.
  expect(world.calls('GET /api/version')).toHaveLength(0);
  await expect.poll(() => phone.calls('splashScreen.hide')).toHaveLength(1);
});

test.describe('on iOS', () => {
  test.use({ platform: 'iOS' });

  test('the status bar is hidden while the user types', async ({ phone, page }) => {
    await phone.open('login/');
    await page.getByLabel('Email').focus();
    await expect.poll(() => phone.calls('statusBar.hide')).toHaveLength(1);
    // The app may have shown the status bar before, so the test compares with the number so far:
    // if it was 1 here, it must become 2.
    const shown = phone.calls('statusBar.show').length;
    await page.getByLabel('Email').blur();
    await expect.poll(() => phone.calls('statusBar.show')).toHaveLength(shown + 1);
  });
});

/*
 * Runs the expert's side of the site and an owner's steps around a question in a browser, and
 * checks the outcome both on the page and in `world`, which holds the accounts, withdrawals and
 * recorded requests behind it. Special responses are queued with `world.answer` shortly before the
 * action that should meet them, so that earlier loads don't use them up. Pages that continue an
 * earlier step find its data in sessionStorage, which a test can fill once a page of the same
 * origin is open.
 */
import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

test('a vet registers with an invitation code, and can use the dashboard at once', async ({
  page,
  world,
}) => {
  await page.goto('/become-an-expert/');
  await page.getByRole('link', { name: 'Apply now' }).first().click();
  await page.getByRole('tab', { name: 'I have a code' }).click();
  await page.getByLabel('Invitation code').fill('VETS-2024');
  await page.getByLabel('Invitation code').press('Enter');

  await expect(page).toHaveURL('/expert/register/');
  await page.getByLabel('First name').fill('Ines');
  await page.getByLabel('Last name').fill('Duarte');
  await page.getByLabel('Email').fill('ines@brindlo.test');
  await page.getByLabel('City').fill('Lisbon');
  await page.getByLabel('Country').selectOption('Portugal');
  await page.getByLabel('About you').fill('Cats, mostly.');
  // Label texts match as substrings by default, so `exact` and the asterisk keep this locator from
  // also finding “Password again”.
  const password = page.getByLabel('Password *', { exact: true });
  await password.fill('purring-loudly');
  await page.getByLabel('Password again').fill('purring-softly');
  const join = page.getByRole('button', { name: 'Create my account' });
  await join.click();
  await expect(password).toHaveAccessibleDescription('The passwords are not the same.');
  await page.getByLabel('Password again').fill('purring-loudly');
  // Two fast clicks must still end in one smooth registration. An error from a second request,
  // such as an address already in use, could keep the checks below from passing.
  await join.dblclick();

  await expect(page).toHaveURL('/educational-center/questions/');
  await expect(page.getByText('Registration complete!')).toBeVisible();
  const account = world.accounts.ofEmail('ines@brindlo.test')!;
  expect(account).toMatchObject({ kind: 'stylers', first_name: 'Ines', country: 'PT' });
  expect(world.profiles.of(account.id)).toMatchObject({ bio: 'Cats, mostly.', city: 'Lisbon' });

  // The test doesn't sign in, so this full page load works only if the registration itself left a
  // session that outlives the page. A new expert has held no consultations, which shows as “-”.
  await page.goto('/dashboard/');
  await expect(page.getByRole('row', { name: /^Consultations held/ })).toContainText('-');
});

test('an expert withdraws the balance, and a double click withdraws it only once', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.hannah);
  await page.goto('/dashboard/');
  await expect(page.getByText('$431', { exact: true })).toBeVisible();
  await expect(page.getByRole('row', { name: /^Rated by readers/ })).toContainText('87%');

  await page.getByRole('button', { name: 'Withdraw' }).click();
  const dialog = page.getByRole('dialog', { name: 'Withdraw your balance' });
  const wallet = dialog.getByLabel('Email address of your wallet account');
  await expect(wallet).toHaveValue('hannah@brindlo.test');
  await wallet.fill('hannah');
  await wallet.press('Enter');
  await expect(wallet).toHaveAccessibleDescription('Please enter the email address of your account.');
  await wallet.fill('savings@brindlo.test');
  // Holds the response back for 300 ms, so that the second click lands while the first request is
  // still open. The list below must then contain exactly one withdrawal of 431.
  world.answer({ call: 'POST /withdraw', delay: 300 });
  await dialog.getByRole('button', { name: 'Withdraw now' }).dblclick();
  await expect(page.getByText('Your money is on its way to you.')).toBeVisible();
  await expect(dialog).toBeHidden();
  await expect(page.getByText('$0', { exact: true })).toBeVisible();
  expect(world.earnings.withdrawals).toEqual([
    { expert: people.hannah.id, to: 'savings@brindlo.test', amount: 431 },
  ]);
  expect(world.calls('POST /withdraw').at(-1)!.body).toEqual({
    paypalAccount: 'savings@brindlo.test',
    remember: 'true',
  });

  // `wallet` is looked up anew at each use, so it finds the field in the reopened dialog, now with
  // the remembered address in place of the account's own.
  await page.getByRole('button', { name: 'Withdraw' }).click();
  await expect(wallet).toHaveValue('savings@brindlo.test');
});

test('the statistics show the period that the expert has chosen last', async ({ page, world }) => {
  await signIn(page, world, people.hannah);
  await page.goto('/dashboard/');
  const held = page.getByRole('row', { name: /^Consultations held/ });
  await expect(held).toContainText('172');
  // Queued after the first figure has loaded, so the delay hits the request for “Last year”. The
  // one for “Last 7 days” isn't delayed, and the responses arrive in reverse order.
  world.answer({ call: 'GET /stylers/me/stats', delay: 1000, times: 1 });
  const period = page.getByRole('combobox', { name: 'Statistics' });
  // Listening starts before the choice that sends the request. Awaiting it here would block,
  // because nothing has been chosen yet.
  const lastYear = page.waitForRequest(/fromDate/);
  await period.selectOption('Last year');
  await period.selectOption('Last 7 days');
  await expect(held.getByRole('cell').first()).toHaveText('1');
  // Waits for the late response to the earlier choice and then checks again. The first check alone
  // would pass even if the old figures replaced the new ones a moment later.
  await (await lastYear).response();
  await expect(held.getByRole('cell').first()).toHaveText('1');
});

test('an owner chooses one expert for a consultation, and any available one for an appointment', async ({
  page,
  world,
}) => {
  const emma = world.accounts.ofEmail(people.emma.email)!;
  emma.practice = people.hannah.practice;
  await signIn(page, world);
  await page.goto('/experts/choose/?flow=question');
  await page.evaluate(() =>
    sessionStorage.setItem('pendingQuestion', '{"plan":"consultation","option":0,"question":"Hm?"}'),
  );
  const hannah = page.getByRole('checkbox', { name: 'Hannah Lindqvist' });
  await hannah.click();
  // The second click takes the choice back, so “Continue” meets an empty selection and has to
  // refuse.
  await hannah.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('alert')).toHaveText('Please choose a vet first.');
  await hannah.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL(`/consultation/new/?id=${people.hannah.id}&assignment_type=1`);

  await page.goto('/experts/choose/?flow=appointment');
  await expect(page.getByRole('checkbox', { name: 'First available veterinarian' })).toBeChecked();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL('/appointment/date/');
  // The entry exists but names no expert, which fits the preselected first available one. Without
  // any entry the result would be null.
  expect(await page.evaluate(() => localStorage.getItem('pendingappointment'))).toBe('{}');
});

test('after sending a question, an owner changes the email address for the notice of the answer', async ({
  page,
  world,
}) => {
  world.promotions.push({ id: 702, header: 'COVENDA', title: '', description: '', url: '', picture: null });
  await signIn(page, world);
  // Opened to get the site's origin, to which sessionStorage belongs. The question must be stored
  // before the next page loads, which later has to remove it.
  await page.goto('/settings/');
  await page.evaluate(() => sessionStorage.setItem('pendingQuestion', '{"option":2}'));
  await page.goto('/question/sent/?id=201');
  await expect(page.getByText('front of the line')).toBeVisible();
  await expect(page.getByRole('link', { name: /20% off your first bag/ })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Pet Insurance Quotes' })).toBeVisible();
  expect(await page.evaluate(() => sessionStorage.getItem('pendingQuestion'))).toBeNull();

  const email = page.getByRole('textbox', { name: 'Another email address' });
  await email.fill(people.daniel.email);
  await email.press('Enter');
  await expect(email).toHaveAccessibleDescription('This email address belongs to another account.');
  // An unencoded `&` in a query or form body would cut this address to `emma.b`, so the page and
  // the account are both checked for the whole of it.
  await email.fill('emma.b&co@brindlo.test');
  await email.press('Enter');
  await expect(page.getByText('Your email was updated!')).toBeVisible();
  await expect(page.getByText('Your answer notice goes to emma.b&co@brindlo.test')).toBeVisible();
  expect(world.accounts.find(people.emma.id)!.email).toBe('emma.b&co@brindlo.test');
});

test('a question that the wellness plan pays for is counted, also when the promotions fail to load', async ({
  page,
  world,
  services,
}) => {
  services.settings = { ENABLE_PREVENTIVE_CARE: 'true' };
  await signIn(page, world);
  await page.goto('/settings/');
  await page.evaluate(() =>
    sessionStorage.setItem('pendingQuestion', '{"option":1,"wellness":true,"pet":101,"usedValue":2}'),
  );
  world.answer({ call: 'GET /promotions', status: 404 });
  world.answer({ call: 'POST /benefits/ask-a-vet', status: 200, body: {} });
  await page.goto('/question/sent/?id=201');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Your question is on its way');
  // A function rather than a list, so that `poll` reads the calls again at each attempt. The
  // values come from the stored question: pet 101 ends up in the path and 2 in the body.
  const uses = () => world.calls('POST /benefits/ask-a-vet/pet/101').map(({ body }) => body);
  await expect.poll(uses).toEqual([{ usedValue: 2 }]);
});

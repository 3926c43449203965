import { expect, test } from './support/app';
import { enterCard } from './support/cards';
import { loseAnswers } from './support/loseAnswers';
import { moveTo } from './support/moves';
import { people, signIn } from './support/signIn';

test('an owner becomes a member with a new card, and going back does not start a second membership', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/membership/card/new/');
  await enterCard(page, '4242 4242 4242 4242', 'Pets');
  await expect(page.getByRole('heading', { name: 'Thanks for registering!' })).toBeVisible();
  expect(world.calls('POST /api/users/membership')).toHaveLength(1);
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Your Membership Benefits' })).toBeVisible();
  await expect(page.getByText('Visa ending on 4242').first()).toBeVisible();
  expect(world.calls('POST /payment/wallet/init-session')).toHaveLength(1);
});

test('an owner whose membership fails to start tries again without entering the card again', async ({
  page,
  world,
}) => {
  world.answer({ call: 'POST /api/users/membership', status: 400, times: 1 });
  await signIn(page, world);
  await page.goto('/membership/card/new/');
  await enterCard(page, '4242 4242 4242 4242');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { name: 'Thanks for registering!' })).toBeVisible();
  expect(world.wallet.of(people.emma.id)).toHaveLength(3);
});

test('an owner joins once and cancels the membership, although responses of the service get lost', async ({
  page,
  world,
}) => {
  await loseAnswers(page, /users\/membership|cancel/);
  await signIn(page, world);
  await page.goto('/membership/card/new/');
  await enterCard(page, '4242 4242 4242 4242');
  await expect(page.getByRole('heading', { name: 'Thanks for registering!' })).toBeVisible();
  await page.goto('/membership/card/new/');
  await expect(page).toHaveURL('/membership/dashboard/');
  expect(world.calls('POST /api/users/membership')).toHaveLength(1);
  await page.getByRole('button', { name: /^Cancel your subscription/ }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByRole('heading', { name: 'Thank you for having been' })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a member whose payment failed chooses another saved card, and then adds a new one', async ({
  page,
  world,
}) => {
  const [membership] = world.memberships.get(people.grace.id)!;
  membership!.status = 'past_due';
  membership!.membership_type.next_payment_date = '2027-03-01';
  await signIn(page, world, people.grace);
  await page.goto('/membership/dashboard/');
  await expect(page.getByText('March 1, 2027')).toBeVisible();
  await page.getByRole('link', { name: 'Change payment method' }).click();
  await expect(page.getByRole('radio', { name: /^Groceries/ })).toBeChecked();
  await page.getByRole('radio', { name: /^Pets/ }).check();
  expect(world.calls('PATCH /payment/wallet')).toHaveLength(0);
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('Payment method updated successfully')).toBeVisible();
  await expect(page.getByText('Mastercard ending on 5454').first()).toBeVisible();

  await page.getByRole('link', { name: 'Change payment method' }).click();
  await page.getByRole('link', { name: 'Add new credit card' }).click();
  await enterCard(page, '4111 1111 1111 1111', 'New one');
  await expect(page).toHaveURL('/membership/dashboard/');
  await expect(page.getByText('Visa ending on 1111').first()).toBeVisible();
  await test.step('a member who has gone on to another page stays there when the card is saved', async () => {
    await moveTo(page, 'profile/payment-method/new/?isUpdateMembershipPaymentMethodFlow=true');
    world.answer({ call: 'POST /commerce/prod/membership', delay: 1000 });
    const saved = page.waitForResponse(/prod\/membership\/$/);
    await enterCard(page, '4242 4242 4242 4242');
    await expect.poll(() => world.calls('POST /commerce/prod/membership')).toHaveLength(3);
    await moveTo(page, 'about/');
    await (await saved).finished();
    await expect(page.getByText('Payment method updated successfully')).toBeVisible();
    await expect(page).toHaveURL('/about/');
  });
  expect(world.calls('POST /commerce/prod/membership')[1]!.body).toMatchObject({
    customer_full_name: 'Grace Whitlock',
    customer_email: people.grace.email,
    membership_sku: 'MEMBER-YEAR',
  });
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 } });

  test('a member cancels the membership after an error, and then has none', async ({ page, world }) => {
    await signIn(page, world, people.grace);
    await page.goto('/profile/');
    await page.getByRole('link', { name: /^Membership/ }).click();
    const leave = page.getByRole('button', { name: /^Cancel your subscription/ });
    await leave.click();
    await page.getByRole('button', { name: 'No', exact: true }).click();
    await expect(leave).toBeFocused();
    expect(world.calls('PUT /membership')).toHaveLength(0);

    world.answer({ call: 'PUT /membership', status: 500, times: 1 });
    await leave.click();
    await page.getByRole('button', { name: 'Yes' }).click();
    await expect(page.getByRole('alert')).toBeVisible();
    await leave.click();
    await page.getByRole('button', { name: 'Yes' }).click();
    await expect(page.getByRole('heading', { name: 'Thank you for having been' })).toBeVisible();
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page).toHaveURL('/profile/');
    await page.goto('/membership/dashboard/');
    await expect(page.getByRole('heading', { name: 'You have no membership' })).toBeVisible();
  });
});

test('a link opens the membership page and starts its video', async ({ page }) => {
  await page.route('https://www.youtube.com/**', (route) => route.fulfill({ body: 'A video' }));
  await page.goto('/membership/enroll-in-store/?sectionPlayVideo=membership__benefitsVideo');
  await expect(page.frameLocator('iframe[src*="membership-01"]').getByText('A video')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Enroll Now' }).first().click();
  await expect(page.getByRole('heading', { name: 'How it Works' })).toBeInViewport();
});

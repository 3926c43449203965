import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

const { emma, hannah, tomas, amara, reviewer } = people;
const hannahs = `/expert/profile/?id=${hannah.id}`;

test('a visitor reads the profile of a vet, and finds links to a consultation and an appointment', async ({
  page,
  world,
}) => {
  world.profiles.of(hannah.id).bio = 'I <b>love</b> teeth.';
  await page.goto(hannahs);
  await expect(page.getByRole('heading', { name: 'Hannah Lindqvist', exact: true })).toBeVisible();
  await expect(page).toHaveTitle('Hannah Lindqvist | Brindlo');
  await expect(page.getByText('I <b>love</b> teeth.')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Rating: 4 out of 5 stars' })).toBeVisible();
  await expect(page.getByRole('link', { name: /^Photo \d$/ })).toHaveCount(3);
  await expect(page.getByRole('link', { name: 'Dental care' })).toHaveAttribute(
    'href',
    '/educational-center/experts/?query=Dental%20care',
  );
  for (const name of ['Consult now ($25)', 'Consult online ($25)']) {
    const consultation = `/consultation/new/?id=${hannah.id}&assignment_type=1`;
    await expect(page.getByRole('link', { name })).toHaveAttribute('href', consultation);
  }
  await expect(page.getByRole('link', { name: 'Book an appointment' })).toHaveCount(2);

  await page.getByRole('button', { name: 'How it works' }).click();
  await expect(page.getByRole('dialog', { name: 'How it works' })).toBeVisible();
  await page.keyboard.press('Escape');

  const written = page.getByRole('listitem').filter({ hasText: 'found it helpful' });
  const more = page.getByRole('button', { name: 'Show More Content' });
  await expect(written).toHaveCount(6);
  world.answer({ call: 'GET /written_content', status: 503, times: 1 });
  await more.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(written).toHaveCount(6);
  await more.click();
  await expect(written.nth(6)).toBeVisible();
});

const viewers = [
  { who: 'a member', flags: { has_membership: true }, price: '$4.99', regular: false },
  {
    who: 'a member with the insurance',
    flags: { has_membership: true, has_hollenby_insurance: true },
    price: '$0',
    regular: true,
  },
  {
    who: 'a member who belongs to the expert’s practice',
    flags: { has_membership: true, practice: hannah.practice },
    price: '$25',
    regular: false,
  },
];
for (const { who, flags, price, regular } of viewers) {
  test(`a consultation costs ${price} for ${who}`, async ({ page, world }) => {
    Object.assign(world.accounts.ofEmail(emma.email)!, flags);
    await signIn(page, world);
    await page.goto(hannahs);
    await expect(page.getByRole('link', { name: `(${price})` })).toHaveCount(2);
    await expect(page.getByText('The regular price of a consultation with this expert is $25')).toBeVisible({
      visible: regular,
    });
  });
}

test('experts and the reviewer cannot consult an expert, and owners cannot consult an inactive one', async ({
  page,
  world,
}) => {
  const consult = page.getByRole('link', { name: /^Consult (now|online)/ });
  const name = page.getByRole('heading', { name: 'Hannah Lindqvist', exact: true });
  for (const person of [tomas, reviewer]) {
    await signIn(page, world, person);
    await page.goto(hannahs);
    await expect(name).toBeVisible();
    await expect(consult).toHaveCount(0);
    await expect(page.getByRole('link', { name: 'Book an appointment' })).toHaveCount(2);
  }
  world.profiles.of(hannah.id).expert.enabled = false;
  await signIn(page, world);
  await page.goto(hannahs);
  await expect(name).toBeVisible();
  await expect(consult).toHaveCount(0);
  await expect(page.locator('meta[name="robots"]')).toHaveAttribute('content', 'noindex, follow');
});

test('the profile of a new expert has no empty sections, and a consultation without a price is free', async ({
  page,
  world,
}) => {
  Object.assign(world.profiles.of(amara.id).expert, { new_thread_price: 0, type: 1, specialties: [] });
  world.profiles.of(amara.id).bio = '';
  world.answer({
    call: 'GET /written_content',
    status: 200,
    body: { data: [], paginator: { page: 1, page_items: 0 } },
  });
  await page.goto(`/expert/profile/?id=${amara.id}`);
  await expect(page.getByRole('link', { name: 'Consult now (Free)' })).toBeVisible();
  await expect(page.locator('[data-role="content"]').getByRole('heading')).toHaveText(['Amara Okafor']);
  await expect(page.getByRole('img', { name: /^Rating/ })).toHaveCount(0);
});

test('an unknown expert is not found, and a profile that failed to load can be loaded again', async ({
  page,
  world,
}) => {
  await page.goto('/expert/profile/?id=9999');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
  world.answer({ call: 'GET /api/stylers/103/profile', status: 503, times: 1 });
  await page.goto(hannahs);
  await page.getByRole('button', { name: /again/ }).click();
  await expect(page.getByRole('heading', { name: 'Hannah Lindqvist', exact: true })).toBeVisible();
});

import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

const { emma } = people;

test('a form that has done its work is left behind; when its answer was lost, the same again is no second one', async ({
  page,
  world,
}) => {
  const own = () => world.consultations.list.filter(({ title }) => title === 'Momo limps');
  await signIn(page, world, emma);
  await page.goto('/consultations/');
  await page.goto('/consultation/new/');
  await page.getByLabel('Subject').fill('Momo limps');
  await page.getByLabel('Message').fill('Since Monday.');
  await page.route(
    /me\/threads\.json/,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('alert')).toContainText("We don't know whether this has arrived.");
  const [first] = own();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL(`/consultation/payment/?id=${first!.id}`);
  expect(own()).toEqual([first]);

  await expect(page.getByRole('heading', { name: 'Start your consultation' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/consultations/');
});

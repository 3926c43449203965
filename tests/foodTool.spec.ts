/*
 * Takes an owner through the questions of the food tool and on to the filtered list of foods, and
 * checks that answers survive reloads, failed requests and steps back. `describeBiscuit` answers
 * the questions up to the one about what the pet likes, and the two long tests continue from
 * there. Other steps jump to a question by its address, which works once the answers it needs
 * exist. `isAsked` doubles as a wait: it holds a test until the next question is on the screen.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/app';

/**
 * A string matches any button whose name contains it, and a click fails if several buttons match.
 * Short names such as “No” are therefore passed as anchored patterns like `/^No$/`.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
/**
 * Returns the promise of the check, so a caller has to await it; otherwise the test would run on
 * without waiting for the question.
 */
const isAsked = (page: Page, question: string) =>
  expect(page.getByRole('heading', { name: question })).toBeVisible();
const foods = (page: Page) => page.locator('.foodCard');
const dialog = (page: Page) => page.getByRole('dialog');

/** Answers the questions about Biscuit, except the last two, which are about the food. */
async function describeBiscuit(page: Page): Promise<void> {
  await page.goto('/kibblewise/');
  await expect(page.getByRole('button', { name: 'Get started' })).toBeDisabled();
  await page.getByPlaceholder("Enter your Pet's Name").fill('Biscuit');
  await press(page, 'Get started');
  await isAsked(page, 'Is Biscuit a dog or a cat?');
  await press(page, 'Dog');
  await isAsked(page, 'When was Biscuit born?');
  // Counted back from the current year, so that the pet's age doesn't grow as the test gets older.
  // Biscuit is three when the test runs in January and four when it runs in May.
  await page.getByLabel('Year').selectOption(String(new Date().getFullYear() - 4));
  await page.getByLabel('Month').selectOption('March');
  await press(page, 'Next');
  await press(page, /^No$/);
  await isAsked(page, 'What breed is Biscuit, and how heavy?');
  // Part of the name is enough to bring up the suggestion, and the click on the option makes the
  // choice.
  await page.getByLabel('Select Breed').fill('beag');
  await page.getByRole('option', { name: 'Beagle' }).click();
  await page.getByLabel('Enter Weight').fill('30');
  await press(page, 'Next');
  await press(page, 'Barely, I have to press');
  await press(page, 'Yes, a gentle curve behind the ribs');
  await press(page, 'It rises a little');
  await press(page, /^Active/);
  await isAsked(page, 'What does Biscuit like?');
}

test('an owner answers the questions, filters the foods, adds the current food and asks a vet', async ({
  page,
  world,
}) => {
  await describeBiscuit(page);
  await page.getByLabel('Dry').check();
  await expect(page.getByLabel('Wet')).toBeDisabled();
  await press(page, 'Next');
  await isAsked(page, 'Does Biscuit need anything special?');
  await press(page, 'Next');

  await expect(page.getByRole('heading', { name: 'Biscuit could lose a little weight' })).toBeVisible();
  await expect(page.getByText('6/9')).toBeVisible();
  await expect(foods(page)).toHaveCount(8);
  await expect(foods(page).first()).toContainText('Chicken & Oats');

  // The owner starts again for another pet, but goes back. The answers about Biscuit stay as they were.
  await page.getByRole('link', { name: 'Start over' }).click();
  await page.getByPlaceholder('Your pet’s name').fill('Olive');
  await press(page, 'Next');
  await press(page, /^Cat$/);
  await isAsked(page, 'When was Olive born?');
  // Three steps back undo the three pages opened since the results: the name, the choice of dog or
  // cat, and the birth date. The filters used next are on the results page again.
  for (const _page of [1, 2, 3]) await page.goBack();
  expect(world.foodAnswers.list[0]!.answers).toMatchObject({ pet_name: 'Biscuit', food_form: 'dry' });

  const filters = page.getByRole('complementary');
  await filters.getByLabel('Price low to high').check();
  await expect(foods(page).first()).toContainText('Nibblewick');
  // The list starts with eight foods. The ninth completes it, so the button has nothing more to
  // load and must go.
  await press(page, 'Show more foods');
  await expect(foods(page)).toHaveCount(9);
  await expect(page.getByRole('button', { name: 'Show more foods' })).toBeHidden();
  await filters.getByRole('button', { name: 'Favorite proteins' }).click();
  await filters.getByLabel('Lamb').check();
  // An array demands exactly as many cards as it has patterns, in the same order, so this line
  // also proves that the other foods are gone.
  await expect(foods(page)).toHaveText([/Lamb & Brown Rice/]);

  await press(page, 'Find current food');
  await expect(dialog(page)).toContainText('What does Biscuit eat now?');
  await dialog(page).getByRole('searchbox').fill('crunchy');
  await expect(dialog(page).getByRole('listitem')).toHaveCount(1);
  await dialog(page).getByRole('button', { name: 'Crunchy Teeth' }).click();
  const current = page.getByRole('region', { name: 'Current food' });
  await expect(current).toContainText('Crunchy Teeth');
  await press(page, 'Show or hide the current food');
  await expect(current.getByText('Crunchy Teeth')).toBeHidden();

  await press(page, 'Mark as helpful');
  // Closing the dialog without typing leaves the message empty, but the vote itself must still be
  // stored. The poll allows for a request that finishes after the dialog has closed.
  await dialog(page).getByRole('button', { name: 'Close' }).click();
  await expect.poll(() => world.foodAnswers.list[0]!.vote).toEqual({ isHelpful: true, message: '' });

  await page.getByLabel('Not sure about a food?').fill('How do I change from one food to another?');
  await press(page, 'Ask a vet');
  await expect(page).toHaveURL(/\/question\/new\//);
  await expect(current).toBeHidden();
  // After the return, the single food shows that the filter for lamb still applies, and the
  // current food must be back as well.
  await page.goBack();
  await expect(foods(page)).toHaveCount(1);
  await expect(current).toBeVisible();
});

test('a double tap answers only one question', async ({ page }) => {
  await page.goto('/kibblewise/');
  await page.getByPlaceholder("Enter your Pet's Name").fill('Biscuit');
  await press(page, 'Get started');
  await press(page, 'Dog');
  await isAsked(page, 'When was Biscuit born?');
  await page.goto('/kibblewise/question/5');
  // The position is measured once, before the first tap. Both taps then hit the same spot,
  // whatever is there by then, whereas a locator would look for “Barely” again and miss the case
  // of a button of the next question appearing under the finger.
  const answer = (await page.getByRole('button', { name: 'Barely' }).boundingBox())!;
  const tap = () => page.mouse.click(answer.x + 40, answer.y + 15);
  await tap();
  // This is the usual time between the taps of a double tap.
  await page.waitForTimeout(150);
  await tap();
  await isAsked(page, 'Does Biscuit have a waist?');
  // The next question must accept an answer again soon after, so ignoring the second tap can't
  // mean blocking the page for good.
  await press(page, 'Yes, a gentle curve behind the ribs');
  await isAsked(page, 'How does Biscuit’s belly line run?');
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 } });

  test('answers stay after a reload and an error, and an owner sees foods even if none fits exactly', async ({
    page,
    world,
  }) => {
    await describeBiscuit(page);
    await page.reload();
    const goBack = () => page.getByRole('link', { name: 'Go Back', exact: true }).click();
    await goBack();
    await expect(page.getByRole('button', { name: /^Active/, pressed: true })).toBeVisible();
    world.answer({ call: 'GET /breeds', status: 503, times: 1 });
    // Done before the page opens, so nothing kept in localStorage can supply the breeds or the
    // answers. After the retry, Beagle and 30 must therefore come from somewhere else.
    await page.evaluate(() => localStorage.clear());
    await page.goto('/kibblewise/question/4');
    await press(page, 'Try again');
    await expect(page.getByRole('alert')).toBeHidden();
    await expect(page.getByLabel('Select Breed')).toHaveValue('Beagle');
    await expect(page.getByLabel('Enter Weight')).toHaveValue('30');
    await page.goto('/kibblewise/question/9');
    await page.getByLabel('Duck').check();
    await press(page, 'Next');
    await page.getByLabel('Kidney care').check();
    await goBack();
    await expect(page.getByLabel('Kidney care')).toBeHidden();
    await expect(page.getByLabel('Duck')).toBeChecked();
    await press(page, 'Next');
    await page.getByLabel('Kidney care').check();

    // The refused answer must leave the owner on the same question with the tick in place, so that
    // a second “Next” can send it again.
    world.answer({ call: 'POST /questionnaire/answer', status: 503, times: 1 });
    await press(page, 'Next');
    await expect(page.getByRole('alert')).toBeVisible();
    await expect(page.getByLabel('Kidney care')).toBeChecked();
    await press(page, 'Next');
    await expect(page.getByRole('heading', { name: 'No food is all of that' })).toBeVisible();
    // Duck and kidney care together fit no food, yet the list must offer eight foods instead of
    // staying empty.
    await expect(foods(page)).toHaveCount(8);

    // The response for the earlier choice would arrive last, so the app cancels that request.
    await press(page, 'Filter and sort (2)');
    await press(page, 'Special needs');
    world.answer({ call: 'GET /products', delay: 5000, times: 1 });
    // Listening starts before the first tick, because the request may be dropped as soon as the
    // second tick follows. The delay of five seconds keeps it open long enough for that.
    const dropped = page.waitForEvent('requestfailed', (request) => request.url().includes('joints'));
    await page.getByLabel('Joint care').check();
    await page.getByLabel('Sensitive stomach').check();
    await dropped;
    await press(page, 'Show foods (2)');
    await expect(foods(page)).toHaveText([/Pure Duck/, /Duck & Pumpkin/]);
    await expect(page.getByRole('heading', { name: 'Foods for Biscuit' })).toBeVisible();

    world.answer({ call: 'GET /products', status: 503, times: 1 });
    await press(page, 'Filter and sort (2)');
    await page.getByLabel('Price high to low').check();
    await press(page, 'Show foods (2)');
    await expect(page.getByText('The foods didn’t load.')).toBeVisible();
    // Also passes when there is no card at all. The foods of the earlier choice must not stay next
    // to the error message.
    await expect(foods(page).first()).toBeHidden();
    await press(page, 'Try again');
    // The reverse of the order before, so the retry must have kept the chosen sorting as well as
    // the filters.
    await expect(foods(page)).toHaveText([/Duck & Pumpkin/, /Pure Duck/]);
  });

  test('a page that needs earlier answers leads to the start when they are missing', async ({ page }) => {
    for (const address of ['results/', 'question/5', 'question/11']) {
      await page.goto(`/kibblewise/${address}`);
      await expect(page.getByPlaceholder("Enter your Pet's Name")).toBeVisible();
    }
    // The results need all answers, not only the first ones.
    await page.getByPlaceholder("Enter your Pet's Name").fill('Biscuit');
    await press(page, 'Get started');
    await isAsked(page, 'Is Biscuit a dog or a cat?');
    await page.goto('/kibblewise/results/');
    await expect(page.getByPlaceholder("Enter your Pet's Name")).toBeVisible();
  });
});

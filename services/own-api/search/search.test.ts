/*
 * Sends real queries over HTTP to one server shared by all cases, and compares the title that
 * comes first. This tests the ranking together with the library content, so editing an article can
 * change a result.
 */
import { afterAll, expect, test } from 'vitest';
import { startServices } from '../../server.ts';

const services = await startServices();
afterAll(() => services.close());

/** The lists of a search response, in the order in which the app shows them. */
const blocks = ['articles', 'pet_conditions', 'medications', 'breeds', 'questions', 'can_i_give', 'experts'];

/** Returns the title of the first search result. */
async function firstFor(query: string): Promise<string | undefined> {
  const address = `${services.origin}/-/brindlo/api/search.json?query=${encodeURIComponent(query)}`;
  const { data } = (await (await fetch(address)).json()) as {
    data: Record<string, { data: { title?: string; name?: string; question?: string }[] }>;
  };
  // The first result is the best of the first list that isn't empty, not the best score overall:
  // any matching article comes before a breed.
  const [first] = blocks.flatMap((block) => data[block]!.data);
  return first?.title ?? first?.name ?? first?.question;
}

// In the last case "dog" is an animal word and doesn't decide, and "zeppelin" is expected in no
// entry, so nothing is found.
test.each([
  ['my dog is limping', 'My pet is limping'],
  ['my cat won’t eat', 'My pet won’t eat'],
  ['dog not eating', 'My pet won’t eat'],
  ['how much should my dog eat', 'How much should my dog eat?'],
  ['itchy ears', 'My pet shakes the head or scratches an ear'],
  ['puppy throwing up', 'My pet is vomiting'],
  ['blood in stool', 'My pet has diarrhea'],
  ['chocolate', 'My pet ate something poisonous'],
  ['dog ate grapes', '10 Common Foods That are Toxic to Dogs and Cats'],
  ['can dogs eat eggs', 'Can I give my dog eggs?'],
  ['dog can’t get up', 'My pet can’t get up'],
  ['lump on dog', 'I found a lump on my pet'],
  ['kitten fleas', 'Fleas: how to get rid of them for good'],
  ['how to give pills', 'How do I give a tablet to a dog who finds every one?'],
  ['zeppelin dog', undefined],
])('the first result for “%s” is: %s', async (query, title) => {
  expect(await firstFor(query)).toBe(title);
});

import { expect, test } from 'vitest';
import { SponsorManager } from './sponsorManager';

const first = { name: 'Fernhill', question: { id: 3 }, article: { id: 8 } };
const second = { name: 'Cloverline', question: { id: 3 } };
const third = { name: 'Harbour', article: { id: 9 } };

test.each([
  ['a list', [first, second, third]],
  ['a record with the list', { sponsor: [first, second, third] }],
])('sponsors are read from %s, and the first one for a question or article counts', (_form, data) => {
  SponsorManager.saveSponsors({ data });
  expect(SponsorManager.getQuestionSponsor(3)).toEqual(first);
  expect(SponsorManager.getArticleSponsor(8)).toEqual(first);
  expect(SponsorManager.getArticleSponsor(9)).toEqual(third);
  expect(SponsorManager.getQuestionSponsor(9)).toBeUndefined();
  expect(SponsorManager.getQuestionSponsor('3' as unknown as number)).toBeUndefined();

  SponsorManager.saveSponsors({});
  expect(SponsorManager.retrieveSponsors()).toHaveLength(3);
});

test.each(['{"sponsor"', 'null', '7'])('the broken stored value %s gives an empty list', (value) => {
  localStorage.setItem('sponsors', value);
  expect(SponsorManager.retrieveSponsors()).toEqual([]);
});

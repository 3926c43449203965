import { expect, test } from 'vitest';
import type { FilterRecord } from '../../utils/filterRecord';
import { isMeant, toggle, typesOfBreeds } from './choices';

const [cat, dog, bird] = [1, 2, 4].map((value) => ({ field: 'petTypes' as const, value }));
const [articles, breeds, questions] = [1, 2, 6].map((value) => ({ field: 'contentTypes' as const, value }));
const choose = (...options: Parameters<typeof toggle>[1][]) =>
  options.reduce<FilterRecord>((filters, option) => toggle(filters, option), {});

test('a question is answered, unanswered, or either', () => {
  const answered = { field: 'filters' as const, value: 'answered' };
  const unanswered = { ...answered, value: 'unanswered' };
  expect(choose(unanswered, answered).filters).toEqual([{ value: 'answered' }]);
  expect(choose(unanswered, answered, answered).filters).toEqual([]);
});

test('low and high of a breed characteristic are known by its number, too', () => {
  const calm = { field: 'breedCharacteristics' as const, value: 0, id: 3 };
  expect(choose(calm, { ...calm, id: 4 }, calm).breedCharacteristics).toEqual([{ value: 0, id: 4 }]);
});

test('a kind of content takes back the filters that say nothing about it, for good', () => {
  const chosen = choose(
    { field: 'genders', value: 1 },
    { field: 'specialties', value: 3 },
    { field: 'breedGroups', value: 2 },
  );
  const narrowed = toggle({ ...chosen, owner: true }, articles!);
  expect(narrowed).toMatchObject({
    genders: [],
    breedGroups: [],
    owner: false,
    specialties: [{ value: 3 }],
  });
  expect(isMeant(narrowed, 'breedGroups')).toBe(false);
  expect(isMeant(toggle(narrowed, breeds!), 'breedGroups')).toBe(true);
  const widened = toggle(narrowed, articles!);
  expect(isMeant(widened, 'characteristics')).toBe(true);
  expect(widened.genders).toEqual([]);
  expect(toggle({ contentTypes: [{ value: 6 }], owner: 1 }, questions!).owner).toBe(1);
});

test('breeds are those of dogs and cats, dogs first, and a chosen one goes with them', () => {
  expect(typesOfBreeds(choose(cat!, dog!))).toEqual([2, 1]);
  expect(typesOfBreeds({})).toEqual([]);
  const both = { ...choose(dog!), breed: '12' };
  expect(toggle(both, cat!).breed).toBe('12');
  expect(toggle(both, bird!)).toMatchObject({ breed: '' });
});

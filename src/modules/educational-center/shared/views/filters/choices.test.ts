import { expect, test } from 'vitest';
import type { FilterRecord } from '../../utils/filterRecord';
import { isApplicable, toggle, typesOfBreeds } from './choices';

const [cat, dog, bird] = [1, 2, 4].map((value) => ({ field: 'petTypes' as const, value }));
const [articles, breeds, questions] = [1, 2, 6].map((value) => ({ field: 'contentTypes' as const, value }));
const choose = (...options: Parameters<typeof toggle>[1][]) =>
  options.reduce<FilterRecord>((filters, option) => toggle(filters, option), {});

test('selecting "Answered" removes the selection of "Unanswered"', () => {
  const answered = { field: 'filters' as const, value: 'answered' };
  const unanswered = { ...answered, value: 'unanswered' };
  expect(choose(unanswered, answered).filters).toEqual([{ value: 'answered' }]);
  expect(choose(unanswered, answered, answered).filters).toEqual([]);
});

test('the same level can be selected for several breed characteristics', () => {
  const calm = { field: 'breedCharacteristics' as const, value: 0, id: 3 };
  expect(choose(calm, { ...calm, id: 4 }, calm).breedCharacteristics).toEqual([{ value: 0, id: 4 }]);
});

test('selecting a type of content removes the filters that don’t apply to it, and they don’t come back', () => {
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
  expect(isApplicable(narrowed, 'breedGroups')).toBe(false);
  expect(isApplicable(toggle(narrowed, breeds!), 'breedGroups')).toBe(true);
  const widened = toggle(narrowed, articles!);
  expect(isApplicable(widened, 'characteristics')).toBe(true);
  expect(widened.genders).toEqual([]);
  expect(toggle({ contentTypes: [{ value: 6 }], owner: 1 }, questions!).owner).toBe(1);
});

test('people can select breeds of dogs and cats, and another pet type removes the selected breed', () => {
  expect(typesOfBreeds(choose(cat!, dog!))).toEqual([2, 1]);
  expect(typesOfBreeds({})).toEqual([]);
  const both = { ...choose(dog!), breed: '12' };
  expect(toggle(both, cat!).breed).toBe('12');
  expect(toggle(both, bird!)).toMatchObject({ breed: '' });
});

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { KibblewiseProductsCollection } from './results/collections/KibblewiseProductsCollection';
import { FilterManager } from './results/utils/FilterManager';
import { ResultsManager } from './results/utils/ResultsManager';
import { QuestionCollection } from './shared/collections/QuestionCollection';
import { QuestionnaireModel } from './shared/models/QuestionnaireModel';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2020, 2, 15), toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  sessionStorage.clear();
});

/** Returns the query with which the collection requests the foods for a search. */
function query(search: Parameters<KibblewiseProductsCollection['getProducts']>[0]): string {
  const products = new KibblewiseProductsCollection();
  vi.spyOn(products, 'fetch').mockReturnValue({} as JQueryXHR);
  products.getProducts(search);
  return products.url().split('?')[1]!;
}

test('the answers become one record, and the record becomes the query for the foods', () => {
  const questionnaire = new QuestionnaireModel();
  const answers = [
    'Rex & Co',
    'dog',
    { month: '2', year: '2019' },
    'not_sure',
    { breedPgrId: 12, weight: '12.50' },
    'right',
    'not_visible',
    'pronounced',
    'high',
    { form: ['dry'], proteins: ['chicken', 'beef'] },
    { special_needs: [], dietary_preferences: [] },
  ];
  for (const [step, answer] of answers.entries()) questionnaire.saveLocalQuestionnaireAnswer(step, answer);
  const record = questionnaire.getLocalQuestionnaireAnswers();
  expect(record).toEqual({
    pet_name: 'Rex & Co',
    pet_type_id: 2,
    pet_birth_month: '2',
    pet_birth_year: '2019',
    pet_spayed_or_neutered: 'not_sure',
    pet_breed_pgr_id: 12,
    pet_weight: '12.50',
    pet_ribs_condition: 'right',
    pet_waist_condition: 'not_visible',
    abdomen_condition: 'pronounced',
    pet_activity_level: 'high',
    food_form: 'dry',
    food_main_proteins: 'chicken,beef',
    pet_dietary_preferences: '',
    location: 6960,
  });

  const filter = FilterManager.getCurrentFilter(record);
  expect(query({ filter })).toBe(
    'pet_type=dog&lifestage=puppy_kitten&form=dry&proteins=chicken,beef&breed=12&page_size=8',
  );
  const byBrand = FilterManager.getAsideFilter(filter, { section: 'brand', value: 'B&B best' });
  const byPrice = FilterManager.getAsideFilter(byBrand, { section: 'ordering', value: '-score' });
  expect(query({ filter: byPrice })).toMatch(
    /&breed=12&search=B%26B%20best&ordering=-score%2Crank&page_size=8$/,
  );
  const first = FilterManager.getDefaultFilter(filter.pet_type, filter.lifestage);
  expect(query({ filter: FilterManager.getAsideResetFilter(first, byPrice, 'all') })).toBe(
    'pet_type=dog&lifestage=puppy_kitten&page_size=8',
  );
  expect(query({ filter: { pet_type: 'cat' }, searchString: 'a b', pageSize: 50 })).toBe(
    'pet_type=cat&page_size=50&search=a%20b',
  );
});

test('a second pick removes a value from a section with several values, and a new pick replaces a single value', () => {
  const start = FilterManager.getDefaultFilter('dog', 'adult');
  const pick = (...picks: [section: string, value: string][]) =>
    picks.reduce(
      (filter, [section, value]) => FilterManager.getAsideFilter(filter, { section, value }),
      start,
    );
  expect(pick(['proteins', 'lamb'], ['proteins', 'duck'], ['proteins', 'lamb']).proteins).toEqual(['duck']);
  expect(pick(['form', 'dry'], ['form', 'dry']).form).toBe('dry');
  expect(pick(['form', 'dry'], ['form', 'wet']).form).toBe('wet');
  expect(start).toEqual(FilterManager.getDefaultFilter('dog', 'adult'));
});

test.each([
  ['2', '2019', 'puppy_kitten'],
  ['1', '2019', 'adult'],
  ['2', '2013', 'adult'],
  ['1', '2013', 'senior'],
  [undefined, undefined, 'senior'],
])('a pet born in month %s (counted from 0) of %s has the life stage %s', (month, year, stage) => {
  expect(FilterManager.getLifeStage(month, year)).toBe(stage);
});

test.each([
  [
    {
      pet_type_id: 1,
      pet_spayed_or_neutered: 'not_sure',
      pet_ribs_condition: 'right',
      pet_waist_condition: 'prominent',
      abdomen_condition: 'no_tuck',
      pet_activity_level: 'high',
    },
    [1, 1, 2, 11, 13, 18],
  ],
  [
    {
      pet_type_id: 2,
      pet_spayed_or_neutered: 'no',
      pet_ribs_condition: 'prominent',
      pet_waist_condition: 'not_visible',
      abdomen_condition: 'proportional',
      pet_activity_level: 'light',
    },
    [2, 0, 0, 1, 6, 8],
  ],
  [{ pet_ribs_condition: 'right' }, ['', '', '', 2, '', '']],
])('the weight calculation gets the answers %j as the numbers %j', (answers, expected) => {
  const { pet_type, neutered, activity_level, answer_one, answer_two, answer_three } =
    ResultsManager.getHealthyWeightData(answers);
  expect([pet_type, neutered, activity_level, answer_one, answer_two, answer_three]).toEqual(expected);
});

test('every step has a question for dogs and for cats', () => {
  const questions = new QuestionCollection();
  for (const kind of ['dog', 'cat'])
    for (let step = 0; step <= 10; step += 1)
      expect(questions.getQuestion(step, kind), `${kind}, step ${step}`).not.toBeNull();
  expect([
    questions.getQuestion(5),
    questions.getQuestion(11, 'dog'),
    questions.getQuestion(Number.NaN),
  ]).toEqual([null, null, null]);
});

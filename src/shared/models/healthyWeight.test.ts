import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { addElementOperations } from '@/lib/loading';
import { HealthyWeightCalculatorPet } from './HealthyWeightCalculatorPet';
import { HealthyWeightCalculatorResults } from './HealthyWeightCalculatorResults';

const form = { pet_name: 'Rex', pet_type: '2', weight: '40', activity_level: '1', neutered: '-1' };

beforeEach(() => {
  sessionStorage.clear();
  addElementOperations();
});

test.each([
  [{}, []],
  [{ weight: '350' }, []],
  [{ weight: '1' }, []],
  [{ weight: '351' }, ['weight']],
  [{ weight: '0.5' }, ['weight']],
  [{ weight: '-4' }, ['weight']],
  [
    { pet_name: '', weight: '', pet_type: '-1', activity_level: '-1' },
    ['pet_name', 'weight', 'pet_type', 'activity_level'],
  ],
])('with %j, the form has errors at the fields %j', (change, wrong) => {
  const errors = new HealthyWeightCalculatorPet().validate({ ...form, ...change })?.errors ?? {};
  expect(Object.keys(errors)).toEqual(wrong);
});

test.each([
  ['1', 1],
  ['0', 0],
  ['-1', undefined],
  ['unknown', undefined],
])('the browser tab stores the pet with whole numbers; neutered "%s" becomes %s', (neutered, kept) => {
  new HealthyWeightCalculatorPet().store({ ...form, weight: '12.9', neutered });
  const pet = new HealthyWeightCalculatorPet();
  expect(pet.toJSON()).toEqual({
    pet_name: 'Rex',
    pet_type: 2,
    weight: 12,
    activity_level: 1,
    ...(kept !== undefined && { neutered: kept }),
  });
  pet.destroy();
  expect(new HealthyWeightCalculatorPet().toJSON()).toEqual({});
});

test('a calculation is shown in whole percents and calories, and pounds with one decimal', async () => {
  const data = {
    assessment: { assessment: 'ideal', body_condition_score: 5 },
    weight_percentage: -0.4,
    recommended_kcals_per_day_range: { low: 700.9, high: 800 },
    new_weight_range: { lowWeight: 42, highWeight: 47.25 },
  };
  vi.spyOn($, 'ajax').mockReturnValue($.Deferred().resolve({ data }) as never);
  const results = new HealthyWeightCalculatorResults();
  const { neutered: _unsaid, ...inputs } = { ...form, answer_one: 2, answer_two: 5, answer_three: 8 };
  await results.calculate({ ...inputs, neutered: undefined });
  expect(results.toJSON()).toEqual({
    ...data,
    weight_percentage: 0,
    recommended_kcals_per_day_range: { low: 700, high: 800 },
    new_weight_range: { lowWeight: '42.0', highWeight: '47.3' },
  });
});

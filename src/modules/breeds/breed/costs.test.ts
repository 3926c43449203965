import { expect, test } from 'vitest';
import { costsOf } from './costs';

test.each([
  [{ cost_grooming_boarding: 90, cost_emergencies_disease_treatment: 400 }, 400, 90],
  [{ cost_grooming_boarding: 90, cost_emergencies_disease_treatment: 0 }, 90, 90],
  [{ cost_grooming_boarding: null, cost_emergencies_disease_treatment: 400 }, 400, 400],
  [{}, 0, 0],
])('for %j the chart shows %i and the legend %i', (record, value, legend) => {
  expect(costsOf(record)[1]).toMatchObject({ value, legend });
});

import { expect, test } from 'vitest';
import { resultRow, type TestResult } from './resultRow';

const rowOf = (result: string | number, reference_low: string, reference_high: string, indicator = '') =>
  resultRow({ result, reference_low, reference_high, indicator } as TestResult);

test.each([
  [5, '2', '9', 42.86],
  ['7.25', '3.1', '12.4', 44.62],
  ['4.1 mg/dL', '3.1 mg/dL', '5.1', 50],
  ['9', '2', '9', 100],
  ['2', '2', '9', 0],
  ['12', '2', '9', 0],
  ['none seen', '2', '9', 0],
  ['3', '3', '3', 0],
])('the mark of %s in the range from %s to %s stands at %s %%', (value, low, high, position) => {
  expect(rowOf(value, low, high)).toMatchObject({ position, hasChart: true });
});

test('the indicator of a result decides its alert class, and a chart needs both bounds', () => {
  expect(rowOf(12, '2', '9', 'H').alert).toBe('alert__highValue');
  expect(rowOf(1, '2', '9', 'N').alert).toBe('');
  expect(rowOf(5, '0', '').hasChart).toBe(false);
});

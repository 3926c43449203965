import { afterEach, expect, test, vi } from 'vitest';
import { remainingAfter } from './remaining';
import { serviceDateError } from './serviceDate';

test.each([
  [3, '50.00', '20', '2x\u00a0$50.00'],
  [3, '50.00', '', '$50.00'],
  [1, '50.00', '1', '$0.00'],
  [0, '50.00', '20', '$50.00'],
  [null, '1,200.00', '200', '$1,000.00'],
  [null, '1,200.00', '1500', '$0'],
  [null, '1,200.00', 'abc', '$1,200.00'],
])(
  'with %s uses and $%s left, a claim for "%s" leaves %s',
  (remaining_quantity, reimbursement_available, typed, left) => {
    const benefit = {
      id: 1,
      service_description: '',
      related_claims: [],
      remaining_quantity,
      reimbursement_available,
    };
    const { count, amount } = remainingAfter(benefit, typed);
    expect(`${count}$${amount}`).toBe(left);
  },
);

afterEach(() => vi.useRealTimers());

test.each([
  [new Date(2026, 0, 1), /^$/],
  [new Date(2026, 5, 10), /^$/],
  [new Date(2026, 5, 11), /future|come/],
  [new Date(2025, 11, 31), /01\/01\/2026.*12\/31\/2026/],
])('a visit on %s has an error like %s', (day, message) => {
  vi.useFakeTimers({ now: new Date(2026, 5, 10, 9) });
  const coverage = { start_date: new Date(2026, 0, 1), end_date: new Date(2026, 11, 31) };
  expect(serviceDateError(day, coverage)).toMatch(message);
});

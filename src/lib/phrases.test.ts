import { expect, test } from 'vitest';
import { phrases, t } from './phrases';

test('a phrase has a singular, a plural and values, and an unknown phrase is shown as its key', () => {
  phrases.extend({ 'test.pets': '%{owner} has %{smart_count} pet |||| %{owner} has %{smart_count} pets' });
  expect(t('test.pets', { owner: 'Emma', smart_count: 1 })).toBe('Emma has 1 pet');
  expect(t('test.pets', { owner: 'Emma', smart_count: 0 })).toBe('Emma has 0 pets');
  expect(t('test.pets', 2)).toBe('%{owner} has 2 pets');
  expect(t('test.unknown')).toBe('test.unknown');
});

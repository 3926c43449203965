import { expect, test, vi } from 'vitest';
import { onDemand } from './onDemand';

test('code that gets lost on its way is asked for again', async () => {
  const load = vi.fn().mockRejectedValueOnce(new TypeError('Failed to fetch')).mockResolvedValue('code');
  expect(await onDemand(load)).toBe('code');
});

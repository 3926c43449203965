import { expect, test, vi } from 'vitest';
import { onDemand } from './onDemand';

test('code that fails to load is requested a second time', async () => {
  const load = vi.fn().mockRejectedValueOnce(new TypeError('Failed to fetch')).mockResolvedValue('code');
  expect(await onDemand(load)).toBe('code');
});

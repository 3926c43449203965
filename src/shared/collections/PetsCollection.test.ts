import $ from 'jquery';
import { expect, it, vi } from 'vitest';
import { config } from '@/config';
import { PetsCollection } from '@/shared/collections/PetsCollection';

vi.mock('@/config', async (original) => {
  const { config: settings } = await original<typeof import('@/config')>();
  return {
    config: { ...settings, toggleConfig: { ...settings.toggleConfig, ENABLE_PREVENTIVE_CARE: true } },
  };
});

const answers = (policies: JQuery.Deferred<unknown>) =>
  vi.spyOn($, 'ajax').mockImplementation(((request: JQuery.AjaxSettings) => {
    const isPets = request.url!.startsWith(config.urls.base);
    const answer = isPets ? $.Deferred().resolve({ data: [{ id: 1 }, { id: 2 }] }) : policies;
    return answer.done(request.success as () => void).fail(request.error as () => void);
  }) as unknown as typeof $.ajax);

it("adds the remaining value of the wellness plans to the owner's pets", async () => {
  answers($.Deferred().resolve({ data: [{ id: 2, remainingValue: '12.5' }] }));
  const pets = new PetsCollection();
  await new Promise<void>((success) => pets.fetchAll({ success: () => success() }));
  expect(pets.pluck('remainingValue')).toEqual([undefined, 12.5]);
});

it('lists the pets even if the wellness plans cannot be loaded', async () => {
  answers($.Deferred().reject({ status: 500 }));
  const pets = new PetsCollection();
  await new Promise<void>((success) => pets.fetchAll({ success: () => success() }));
  expect(pets.length).toBe(2);
});

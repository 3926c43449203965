import { afterEach, expect, test, vi } from 'vitest';
import { SubscriptionModel } from './subscriptionModel';

afterEach(() => vi.useRealTimers());

const shown = (record: object) => new SubscriptionModel({ id: 1, ...record }).for_template();

test.each([
  ['03/14/2026', 'A', false, false],
  ['03/13/2026', 'A', true, false],
  ['03/11/2026', 'A', true, true],
  ['03/09/2026', 'A', true, true],
  ['03/11/2026', 'C', false, false],
])('the next shipment on %s, status %s', (next_ship_date, status, isNextShipmentSoon, shouldBeLocked) => {
  vi.useFakeTimers({ now: new Date(2026, 2, 10, 9) });
  expect(shown({ next_ship_date, status })).toMatchObject({ isNextShipmentSoon, shouldBeLocked });
});

test.each([
  ['03/09/2026', 9, 'Shipped', true],
  ['03/09/2026', 13, 'Shipped', false],
  ['03/09/2026', 9, 'BACKORDERED', false],
  ['', 9, 'shipped', false],
])('a shipment on %j, seen at %d o’clock, status %s', (last_ship_date, hour, last_order_status, isRecent) => {
  vi.useFakeTimers({ now: new Date(2026, 2, 10, hour) });
  const { wasLastShipmentRecent, isStatusBackordered } = shown({ last_ship_date, last_order_status });
  expect([wasLastShipmentRecent, isStatusBackordered]).toEqual([
    isRecent,
    last_order_status === 'BACKORDERED',
  ]);
});

test('a refused change is sent once and leaves the old status, also when it was requested twice', async () => {
  const subscription = new SubscriptionModel({ id: 7, status: 'A' });
  const send = vi.spyOn(subscription, 'sendTo').mockRejectedValue({ status: 500 });
  await Promise.allSettled([subscription.changeStatus('C'), subscription.changeStatus('C')]);
  expect(send).toHaveBeenCalledOnce();
  expect(subscription.get('status')).toBe('A');
});

test('a default for a field that the shop did not send is shown, but never sent to the shop', async () => {
  const subscription = new SubscriptionModel({ id: 7, status: 'A' });
  expect(subscription.for_template()['nextShipmentDate']).toBe('11/27/2018');
  const send = vi.spyOn(subscription, 'sendTo').mockResolvedValue({} as never);
  await subscription.changeStatus('C', { reason: '' });
  expect(send.mock.calls[0]![1]).toEqual({ id: 7, status: 'C', reason: '' });
});

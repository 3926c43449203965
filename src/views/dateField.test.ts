import { expect, test, vi } from 'vitest';
import { View } from '@/lib/framework';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { addDateField } from './dateField';

const form = () => {
  const view = new View();
  view.$el.html('<input id="day" type="text">').appendTo(document.body);
  return view;
};

test('the calendar of a date field accepts only the allowed days, and is removed with its view', async () => {
  const view = form();
  const calendar = await addDateField(view, '#day', { min: new Date(2026, 4, 20) });
  calendar!.setDate(new Date(2026, 4, 19));
  expect(calendar!.selectedDates).toEqual([]);
  calendar!.setDate(new Date(2026, 4, 21));
  expect(view.$('#day').val()).toBe('05/21/2026');
  view.remove();
  expect(document.querySelector('.flatpickr-calendar')).toBeNull();
});

test('on phones, the browser shows its own date field', async () => {
  vi.spyOn(DeviceDetectionManager, 'isMobileDevice').mockReturnValue(true);
  const view = form();
  expect(await addDateField(view, '#day', { max: new Date(2026, 4, 20) })).toBeUndefined();
  expect(view.$('#day').is('[type="date"][max="2026-05-20"]')).toBe(true);
});

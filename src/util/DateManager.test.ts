import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { DateManager } from './DateManager';
import { DeviceDetectionManager } from './DeviceDetectionManager';

const field = (name: string, value: string) =>
  `<input id="tessaron_form_${name}" name="tessaron_form_${name}" value="${value}">`;
const form = (fields: Record<string, string>) =>
  $(`<form id="visit">${Object.entries(fields).map(([name, value]) => field(name, value))}</form>`).appendTo(
    document.body,
  )[0]!;
const picker = { selectedDates: [new Date(2026, 4, 20)] };

beforeEach(() => () => {
  $('#visit').remove();
});

test.each([
  ['12', 'AM', 0],
  ['9', 'AM', 9],
  ['12', 'PM', 12],
  ['9', 'PM', 21],
])('%s %s in the time fields is hour %i', (hours, ampm, hour) => {
  const visit = form({ hours, minutes: '05', ampm });
  expect(DateManager.getDateTimeValueFromStandardDateForm(visit, picker)).toEqual(
    new Date(2026, 4, 20, hour, 5),
  );
});

test('on a phone, the native fields are read, and a missing time shows an error', () => {
  vi.spyOn(DeviceDetectionManager, 'isMobileDevice').mockReturnValue(true);
  const visit = form({ date: '2026-05-20', time: '' });
  expect(DateManager.getDateTimeValueFromStandardDateForm(visit)).toBe(false);
  expect($('#visit').text()).toContain('You must choose a time');
  $('#tessaron_form_time').val('14:30');
  expect(DateManager.getDateTimeValueFromStandardDateForm(visit)).toEqual(new Date(2026, 4, 20, 14, 30));
});

test('without a picked date there is no result; an error is shown unless `getDateTime` is used', () => {
  const visit = form({ date: '' });
  expect(DateManager.getDateTime(visit, { selectedDates: [] })).toBeNull();
  expect(visit.textContent).toBe('');
  expect(DateManager.getDateTimeValueFromStandardDateForm(visit, { selectedDates: [] })).toBe(false);
  expect(visit.textContent).toContain('You must choose a date');
});

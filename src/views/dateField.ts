import type { Instance } from 'flatpickr/dist/types/instance';
import { dateToString } from '@/lib/dates';
import type { View } from '@/lib/framework';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { onDemand } from '@/util/onDemand';
import fields from './dateTimeFields.html?template';
import './dateField.scss';

interface Options {
  /** The first day that people can select. */
  min?: Date;
  /** The last day that people can select. */
  max?: Date;
  /** The format in which the calendar writes the day into the field. The default is "m/d/Y". */
  format?: string;
}

interface DateTime {
  /** The name of the event, such as "Reminder". Screen readers read it with each field. */
  label: string;
  /** The label of the field for the day. */
  date: string;
  /** The label of the field for the time. */
  time: string;
  /** The minutes that people can select, such as every quarter of an hour. */
  minutes: number[];
  /** The hour in the morning that is selected at first. */
  hour?: number;
}

/**
 * Returns the HTML of the fields for a day and a time. After the form has been drawn, call `addDateField` for the day,
 * and let the button `.e-calendar` open the calendar. `DateManager` reads the values.
 */
export const dateTimeFields = (texts: DateTime): string =>
  fields({ ...texts, isPhone: DeviceDetectionManager.isMobileDevice() });

/**
 * Turns a text input into a field for a day: `this.picker = await addDateField(this, '#tessaron_form_date')`. On
 * phones, the input becomes the browser's own date field, and nothing is returned. Elsewhere, it gets a calendar, which
 * is returned: its `selectedDates` contain the day, and `open()` shows it.
 */
export async function addDateField(
  view: View,
  selector: string,
  { min, max, format = 'm/d/Y' }: Options = {},
): Promise<Instance | undefined> {
  const input = view.$(selector);
  if (DeviceDetectionManager.isMobileDevice()) {
    input.attr({ type: 'date', min: min ? dateToString(min) : null, max: max ? dateToString(max) : null });
    return;
  }
  const { startCalendar } = await view.when(onDemand(() => import('@/lib/calendar')));
  const calendar = startCalendar(input[0]!, { minDate: min, maxDate: max, dateFormat: format });
  // People can also type a day into the field. The calendar then selects it.
  input.on('change', () => calendar.setDate(String(input.val()), false));
  view.onRemove(() => calendar.destroy());
  return calendar;
}

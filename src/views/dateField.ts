import type { Instance } from 'flatpickr/dist/types/instance';
import { dateToString } from '@/lib/dates';
import type { View } from '@/lib/framework';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { onDemand } from '@/util/onDemand';
import fields from './dateTimeFields.html?template';
import './dateField.scss';

interface Options {
  /** The first and the last day that people can choose. */
  min?: Date;
  max?: Date;
  /** How the calendar writes the day; "m/d/Y" unless given. */
  format?: string;
}

interface DateTime {
  /** What the time is of, "Reminder", for those who don't see the form. */
  label: string;
  /** What the fields ask for. */
  date: string;
  time: string;
  minutes: number[];
  /** In the morning: where the hours begin. */
  hour?: number;
}

/**
 * The fields for a day and a time of day: markup for the form, whose day then needs `addDateField`, and whose button
 * `.e-calendar` opens the calendar. `DateManager` reads them.
 */
export const dateTimeFields = (texts: DateTime): string =>
  fields({ ...texts, isPhone: DeviceDetectionManager.isMobileDevice() });

/**
 * Makes a text input one for a day, from its view: `this.picker = await addDateField(this, '#tessaron_form_date')`. Phones
 * have a control of their own; elsewhere it gets a calendar, whose `selectedDates` hold the day and which `open()` shows.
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
  // Also a day that is written into the field is chosen.
  input.on('change', () => calendar.setDate(String(input.val()), false));
  view.onRemove(() => calendar.destroy());
  return calendar;
}

import type { Instance } from 'flatpickr/dist/types/instance';
import { dateToString } from '@/lib/dates';
import type { View } from '@/lib/framework';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

interface Options {
  /** The first and the last day that people can choose. */
  min?: Date;
  max?: Date;
}

/**
 * Makes a text input one for a day, from its view: `this.picker = await addDateField(this, '#tessaron_form_date')`. Phones
 * have a control of their own; elsewhere it gets a calendar, whose `selectedDates` hold the day and which `open()` shows.
 */
export async function addDateField(
  view: View,
  selector: string,
  { min, max }: Options = {},
): Promise<Instance | undefined> {
  const input = view.$(selector);
  if (DeviceDetectionManager.isMobileDevice()) {
    input.attr({ type: 'date', min: min ? dateToString(min) : null, max: max ? dateToString(max) : null });
    return;
  }
  const { startCalendar } = await view.when(import('@/lib/calendar'));
  const calendar = startCalendar(input[0]!, { minDate: min, maxDate: max });
  view.onRemove(() => calendar.destroy());
  return calendar;
}

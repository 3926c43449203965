import $ from 'jquery';
import * as dates from '@/lib/dates';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';

interface DatePicker {
  selectedDates: Date[];
}

/**
 * Reads the date and time in a form: from native fields on phones, or else from the date picker and the time fields.
 */
function readForm(
  form: Element,
  picker?: DatePicker,
): { date?: unknown; time?: unknown; value: Date | null } {
  const field = (name: string): string => String($(form).find(`[name="tessaron_form_${name}"]`).val() ?? '');
  if (DeviceDetectionManager.isMobileDevice()) {
    const [date, time] = [field('date'), field('time')];
    const [year, month, day, hour, minute] = `${date} ${time}`.split(/\D/).map(Number);
    return { date, time, value: new Date(year!, month! - 1, day, hour, minute) };
  }
  const date = picker?.selectedDates[0];
  if (!date) return { value: null };
  const hour = (Number(field('hours')) % 12) + (field('ampm') === 'AM' ? 0 : 12);
  const value = new Date(date);
  value.setHours(hour, Number(field('minutes')));
  return { date, time: true, value };
}

const showMissing = (form: Element, name: string): false => {
  const errors = { [name]: `You must choose a ${name}` };
  ErrorManager.renderErrors({ code: 400, errors }, { container: form });
  return false;
};

/** The date functions that pages use, and functions that read the standard form for a date and time. */
export const DateManager = {
  MONTHS: dates.MONTHS,
  getValidDate: dates.getValidDate,
  leapYear: dates.leapYear,
  getMonth: dates.getMonth,
  getMonthNames: dates.getMonthNames,
  getMonthList: dates.getMonthList,
  getLastYears: dates.getLastYears,
  timeStampToString: dates.timeStampToString,
  dateToString: dates.dateToString,
  formatShortDate: dates.formatShortDate,
  get12HoursTime: dates.get12HoursTime,
  getRawAge: dates.getRawAge,
  getAge: dates.getAge,
  getShortAge: dates.getShortAge,
  getAgeInMonths: dates.getAgeInMonths,
  getQuestionDate: dates.getQuestionDate,
  getFullReadableDate: dates.getFullReadableDate,
  getMonthAndDay: dates.getMonthAndDay,
  getDateInFull: dates.getDateInFull,
  ordinalSuffixOf: dates.ordinalSuffixOf,
  getYesterdayDate: dates.getYesterdayDate,
  getTomorrowDate: dates.getTomorrowDate,
  plusOneMonth: dates.plusOneMonth,
  getTomorrowDateAsString: dates.getTomorrowDateAsString,
  getPlusOnMonthAsString: dates.getPlusOnMonthAsString,
  isSameOrBefore: dates.isSameOrBefore,
  isBetween: dates.isBetween,
  daysToSeconds: dates.parseDaysToSeconds,
  isValid: dates.isValidDate,

  /** Returns the chosen date and time. If one is missing, shows an error in the form and returns false. */
  getDateTimeValueFromStandardDateForm(form: Element, picker?: DatePicker): Date | false {
    const { date, time, value } = readForm(form, picker);
    if (!date) return showMissing(form, 'date');
    if (!time) return showMissing(form, 'time');
    return value ?? false;
  },

  /** Returns the chosen date and time, or null without a date. Shows no errors. */
  getDateTime: (form: Element, picker?: DatePicker): Date | null => readForm(form, picker).value,
};

import $ from 'jquery';
import * as dates from '@/lib/dates';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';

interface DatePicker {
  selectedDates: Date[];
}

/** The date and time that a form's phone fields hold, or its picker and lists. */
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

/** The date functions that screens use, and the readers of the standard date-and-time form. */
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

  /** The chosen date and time, or false once the form shows what is missing. */
  getDateTimeValueFromStandardDateForm(form: Element, picker?: DatePicker): Date | false {
    const { date, time, value } = readForm(form, picker);
    if (!date) return showMissing(form, 'date');
    if (!time) return showMissing(form, 'time');
    return value ?? false;
  },

  /** The same without a word about what is missing. */
  getDateTime: (form: Element, picker?: DatePicker): Date | null => readForm(form, picker).value,
};

// Import this module only when a date field is shown, so that other pages don't load it: await import('@/lib/calendar')
import flatpickr from 'flatpickr';
import 'flatpickr/dist/flatpickr.css';
import './calendar.scss';

export const startCalendar = (input: HTMLElement, options: flatpickr.Options.Options) =>
  flatpickr(input, { monthSelectorType: 'dropdown', static: true, ...options });

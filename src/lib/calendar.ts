// Loaded on demand, by fields for a day: import('@/lib/calendar')
import flatpickr from 'flatpickr';
import 'flatpickr/dist/flatpickr.css';
import './calendar.scss';

export const startCalendar = (input: HTMLElement, options: flatpickr.Options.Options) =>
  flatpickr(input, { monthSelectorType: 'dropdown', static: true, ...options });

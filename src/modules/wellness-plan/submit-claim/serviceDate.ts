import { formatDate, isBetween } from '@/lib/dates';
import { t } from '@/lib/phrases';

/** The first and the last day on which a pet is covered. */
interface Coverage {
  start_date: Date | string;
  end_date: Date | string;
}

/** Returns the reason why a visit on this day can't be claimed, or "". */
export function serviceDateError(date: Date, { start_date, end_date }: Coverage): string {
  const phrases = 'wellnessPlan.submitclaim.serviceCompleted.error';
  if (date.getTime() > Date.now()) return t(`${phrases}.futureDateMessage`);
  if (isBetween(date, start_date, end_date)) return '';
  return t(`${phrases}.message`, { start_date: formatDate(start_date), end_date: formatDate(end_date) });
}

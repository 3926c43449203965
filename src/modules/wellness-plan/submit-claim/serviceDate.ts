import { formatDate, isBetween } from '@/lib/dates';
import { t } from '@/lib/phrases';

/** A pet's first and last covered day. */
interface Coverage {
  start_date: Date | string;
  end_date: Date | string;
}

/** Why a claim can't be made for a visit on this day, or nothing. */
export function serviceDateError(date: Date, { start_date, end_date }: Coverage): string {
  const phrases = 'wellnessPlan.submitclaim.serviceCompleted.error';
  if (date.getTime() > Date.now()) return t(`${phrases}.futureDateMessage`);
  if (isBetween(date, start_date, end_date)) return '';
  return t(`${phrases}.message`, { start_date: formatDate(start_date), end_date: formatDate(end_date) });
}

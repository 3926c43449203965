import { DAY } from '@/lib/durations';

/** The names of the periods that experts can choose for their statistics. */
export const periods = ['allTime', 'lastSevenDays', 'lastSixMonths', 'lastYear'];

/**
 * Returns the first and last day of a period. `period` is its index in `periods`, as text. Returns no dates for
 * "allTime".
 */
export function datesOf(period: string, now = new Date()): { fromDate?: string; toDate?: string } {
  const from = new Date(now);
  if (period === '1') from.setTime(now.getTime() - 7 * DAY * 1000);
  else if (period === '2') from.setMonth(now.getMonth() - 6);
  else if (period === '3') from.setFullYear(now.getFullYear() - 1);
  else return {};
  return { fromDate: dayOf(from), toDate: dayOf(now) };
}

const dayOf = (time: Date): string => time.toISOString().slice(0, 10);

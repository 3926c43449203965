import { DAY } from '@/lib/durations';

/** What the choice of a period offers, by value; the first is all time. */
export const periods = ['allTime', 'lastSevenDays', 'lastSixMonths', 'lastYear'];

/** The days between which the statistics are asked for; all time has none. */
export function datesOf(period: string, now = new Date()): { fromDate?: string; toDate?: string } {
  const from = new Date(now);
  if (period === '1') from.setTime(now.getTime() - 7 * DAY * 1000);
  else if (period === '2') from.setMonth(now.getMonth() - 6);
  else if (period === '3') from.setFullYear(now.getFullYear() - 1);
  else return {};
  return { fromDate: dayOf(from), toDate: dayOf(now) };
}

const dayOf = (time: Date): string => time.toISOString().slice(0, 10);

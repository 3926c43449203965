import { getFullReadableDate, timeStampToString } from '@/lib/dates';
import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';

/** A record as a line of its tab shows it. */
interface Entry {
  date: string;
  title: string;
  text?: string;
  by: string;
}

export interface HealthTab {
  /** In the names of its phrases, and of the page with the whole list. */
  name: string;
  /** The pet's `summary` holds its latest records under this name. */
  list: string;
  /** The page of one record. */
  page: string;
  entry(record: Attributes): Entry;
}

const at = (person: string, practice?: { name: string } | null): string =>
  [person, practice?.name].filter(Boolean).join(' @ ');

const noDescription = 'No description';

export const healthTabs: HealthTab[] = [
  {
    name: 'medicalhistory',
    list: 'medical_history',
    page: 'medicalhistory',
    entry: ({ history_date, type, short_description, expert_name, practice }) => ({
      date: timeStampToString(history_date),
      title: type,
      text: short_description || noDescription,
      by: at(expert_name, practice),
    }),
  },
  {
    name: 'prescriptions',
    list: 'prescriptions',
    page: 'prescription',
    entry: ({ issued_date, description, expert_name, practice }) => ({
      date: timeStampToString(issued_date),
      title: 'Prescription',
      text: description || noDescription,
      by: at(expert_name, practice),
    }),
  },
  {
    name: 'labwork',
    list: 'labworks',
    page: 'labwork',
    entry: ({ date, description, expert_name, practice }) => ({
      date: timeStampToString(date),
      title: 'Labwork',
      text: description,
      by: at(expert_name, practice),
    }),
  },
  {
    name: 'reminders',
    list: 'reminders',
    page: 'reminder',
    entry: ({ date_due, how_often_text, description, practice }) => ({
      date: [getFullReadableDate(date_due), how_often_text].filter(Boolean).join(' - '),
      title: description,
      by: t('reminders.addedby', { owner: practice?.name || 'me' }),
    }),
  },
  {
    name: 'appointments',
    list: 'appointments',
    page: 'appointment',
    entry: ({ date, type, resource_name, practice }) => ({
      date: getFullReadableDate(date),
      title: type,
      by: at(resource_name, practice),
    }),
  },
];

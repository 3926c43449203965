import { getFullReadableDate, timeStampToString } from '@/lib/dates';
import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';

/** One record, as a line of a list shows it. */
interface Entry {
  date: string;
  title: string;
  text?: string;
  by: string;
}

export interface HealthTab {
  /** Part of the keys of the tab's texts, as in `pet-profile.health-info.reminders.empty`. */
  name: string;
  /** The field of the pet's `summary` that holds the latest records. */
  list: string;
  /** The name of the list in the address of its page, such as `/pet/reminders/`, and in requests. */
  path: string;
  /** The path of the page of one record, such as "reminder" for `/reminder/`. */
  page: string;
  /** The start of the text keys for the page with the whole list, such as "reminders" in `reminders.refresh`. */
  phrases: string;
  /** A CSS class of the whole list. */
  hook: string;
  /** Returns the link to the page where an owner adds a record. */
  addition?(pet: string): { href: string; text: string };
  entry(record: Attributes): Entry;
}

const at = (person: string, practice?: { name: string } | null): string =>
  [person, practice?.name].filter(Boolean).join(' @ ');

const noDescription = 'No description';

export const healthTabs: HealthTab[] = [
  {
    name: 'medicalhistory',
    list: 'medical_history',
    path: 'medicalhistory',
    page: 'medicalhistory',
    phrases: 'pet-medical-history',
    hook: 'e-medicalhistories-list',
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
    path: 'prescriptions',
    page: 'prescription',
    phrases: 'pet-prescriptions',
    hook: 'e-prescriptions-list',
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
    path: 'labworks',
    page: 'labwork',
    phrases: 'labworks',
    hook: 'e-labworks-list',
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
    path: 'reminders',
    page: 'reminder',
    phrases: 'reminders',
    hook: 'e-reminders-list',
    addition: (pet) => ({ href: `/pet/reminder/new/?id=${pet}`, text: t('reminders.add') }),
    entry: ({ date_due, how_often_text, description, practice }) => ({
      date: [getFullReadableDate(date_due), how_often_text].filter(Boolean).join(' - '),
      title: description,
      by: t('reminders.addedby', { owner: practice?.name || 'me' }),
    }),
  },
  {
    name: 'appointments',
    list: 'appointments',
    path: 'appointments',
    page: 'appointment',
    phrases: 'appointments',
    hook: 'e-appointments-list',
    addition: (pet) => ({ href: `/appointment/location/?id=${pet}`, text: t('appointments.add') }),
    entry: ({ date, type, resource_name, practice }) => ({
      date: getFullReadableDate(date),
      title: type,
      by: at(resource_name, practice),
    }),
  },
];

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
  /** In the names of its phrases. */
  name: string;
  /** The pet's `summary` holds its latest records under this name. */
  list: string;
  /** In the addresses of the whole list, at the service too. */
  path: string;
  /** The page of one record. */
  page: string;
  /** How the names of the list page's phrases begin. */
  phrases: string;
  /** The list page's own class for the list. */
  hook: string;
  /** Leads to where an owner adds one. */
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

import { t } from '@/lib/phrases';

/** What the own API makes an owner's account of, in its order. */
export interface Registration {
  firstName: string;
  lastName: string;
  email: string;
  'plainPassword[first]': string;
  'plainPassword[second]': string;
  country: string;
  zipCode: string;
  source?: string;
  practice?: number;
}

const name = /^[A-Za-z\u00C0-\u00FF -]+$/;
const nameError = (value: string) => !name.test(value) && t('register.error.name', { value });

/** The fields to put right before the form is sent, each with its message, in the form's order. */
export function missingFields(data: Registration): { field: string; title: string }[] {
  const errors: [field: string, title: string | false][] = [
    ['firstName', data.firstName ? nameError(data.firstName) : t('register.error.first-name')],
    ['lastName', data.lastName ? nameError(data.lastName) : t('register.error.last-name')],
    ['email', !data.email && t('register.error.email')],
    ['first', !data['plainPassword[first]'] && t('register.error.password')],
    ['zipCode', data.country === 'US' && !data.zipCode && t('register.error.zipcode')],
  ];
  return errors.flatMap(([field, title]) => (title ? [{ field, title }] : []));
}

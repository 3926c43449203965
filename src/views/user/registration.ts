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
const nameError = (value: string) =>
  !name.test(value) &&
  `The string "${value}" contains illegal characters: it can only contain letters, spaces and hyphens.`;

/** The fields to put right before the form is sent, each with its message, in the form's order. */
export function missingFields(data: Registration): { field: string; title: string }[] {
  const errors: [field: string, title: string | false][] = [
    ['firstName', data.firstName ? nameError(data.firstName) : 'Please provide first name.'],
    ['lastName', data.lastName ? nameError(data.lastName) : 'Please provide last name.'],
    ['email', !data.email && 'Please enter your email.'],
    ['first', !data['plainPassword[first]'] && 'Please enter your password.'],
    ['zipCode', data.country === 'US' && !data.zipCode && 'Please enter a zip code'],
  ];
  return errors.flatMap(([field, title]) => (title ? [{ field, title }] : []));
}

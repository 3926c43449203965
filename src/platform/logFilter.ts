import { withoutSecrets } from '@/lib/addresses';

/** The log's record of a failed request. */
export interface Failure {
  /** The parsed JSON response, or the status text. */
  response: unknown;
  request: {
    url: string;
    verb: string;
    contentType: unknown;
    dateTime: Date;
    params: Record<string, string | undefined>;
  };
}

const personalData = [
  'firstName',
  'lastName',
  'email',
  'country',
  'plainPassword',
  'zipCode',
  'plainPassword[first]',
  'plainPassword[second]',
  'full_name',
  'first_name',
  'last_name',
];
const credentials = [
  'username',
  'password',
  'repeatPassword',
  'hash',
  'client_secret',
  'refresh_token',
  'access_token',
  'accessToken',
];
const phoneNumber = /^phoneNumbers\[\d+\]\[number\]$/;

/** Returns a copy of the record without personal data and passwords. */
export function removePersonalData({ response, request }: Failure): Failure {
  return {
    response: hasUser(response)
      ? { ...response, data: { ...response.data, user: filter(response.data.user, isPersonal) } }
      : response,
    request: { ...request, url: withoutSecrets(request.url), params: filter(request.params, isPrivate) },
  };
}

const isPersonal = (name: string): boolean => personalData.includes(name);

function isPrivate(name: string): boolean {
  // Some forms send their fields as members of "user": user[plainPassword][first].
  const field = name.replace(/^user\[([^\]]+)\]/, '$1');
  return isPersonal(field) || credentials.includes(field) || phoneNumber.test(field);
}

function filter<T>(
  fields: Record<string, T>,
  isSecret: (name: string) => boolean,
): Record<string, T | string> {
  return Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, value && isSecret(name) ? '[Filtered]' : value]),
  );
}

type UserAnswer = { data: { user: Record<string, unknown> } };

function hasUser(response: unknown): response is UserAnswer {
  const user = (response as Partial<UserAnswer> | null)?.data?.user;
  return typeof user === 'object' && user !== null;
}

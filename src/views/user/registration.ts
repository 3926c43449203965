import type { AccountKind } from '@/config';
import type { Attributes } from '@/lib/framework';
import { declarePartial } from '@/lib/partials';
import { t } from '@/lib/phrases';
import { countrySelect } from '@/templates/countrySelectPartial';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { RegisterService } from '@/util/RegisterService';
import { FormError } from '@/views/forms';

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

/** For forms that make an account: their templates write the partial "registrationFields". */
export function declareRegistrationFields(): void {
  declarePartial('countrySelect', countrySelect);
}

/** What such a form holds; it asks for the password once. */
export const registrationOf = ({ first, ...fields }: Attributes): Registration => ({
  firstName: fields.firstName,
  lastName: fields.lastName,
  email: fields.email,
  'plainPassword[first]': first,
  'plainPassword[second]': first,
  country: fields.country,
  zipCode: fields.zipCode,
});

/** The address of a try without an answer: the account may be there. */
let unanswered: string | undefined;

/** Makes a pet owner's account, or an expert's; a refusal is one that the form can show. */
export async function createAccount<Fields extends object>(
  data: Fields,
  kind: AccountKind = 'users',
): Promise<Fields> {
  const { 'user[email]': expertsEmail, email = expertsEmail } = data as Attributes;
  try {
    await RegisterService.register(data, kind);
  } catch (failure) {
    const { status, responseText } = failure as JQueryXHR;
    if (status === 429) throw new FormError(responseText);
    const errors = metaOf(failure).errors;
    // That this address has an account is what people wanted.
    if (errors?.email && email === unanswered) return data;
    if (status < 400 || status >= 500) unanswered = email;
    nameAsInForm(errors);
    throw failure;
  }
  return data;
}

/** The own API names the password by its record, the form by the part that people type. */
function nameAsInForm(errors?: Record<string, unknown> | null): void {
  const [password] = ErrorManager.getError('first', errors?.plainPassword);
  if (!password) return;
  errors!.first = password.msg;
  delete errors!.plainPassword;
}

const name = /^[A-Za-z\u00C0-\u00FF -]+$/;
const nameError = (value: string) => !name.test(value) && t('register.error.name', { value });

/** What to put right before the form is sent, by field. */
export function missingFields(data: Registration): Record<string, string | false> {
  return {
    firstName: data.firstName ? nameError(data.firstName) : t('register.error.first-name'),
    lastName: data.lastName ? nameError(data.lastName) : t('register.error.last-name'),
    email: !data.email && t('register.error.email'),
    first: !data['plainPassword[first]'] && t('register.error.password'),
    zipCode: data.country === 'US' && !data.zipCode && t('register.error.zipcode'),
  };
}

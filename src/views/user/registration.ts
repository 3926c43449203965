import type { AccountKind } from '@/config';
import type { Attributes } from '@/lib/framework';
import { declarePartial } from '@/lib/partials';
import { t } from '@/lib/phrases';
import { isRefused } from '@/lib/requests';
import { countrySelect } from '@/templates/countrySelectPartial';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { RegisterService } from '@/util/RegisterService';
import { FormError } from '@/views/forms';

/** The data for the account of a new owner, in the order in which the request sends it. */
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

/** Prepares the partial "registrationFields". Call it before you draw a template that contains this partial. */
export function declareRegistrationFields(): void {
  declarePartial('countrySelect', countrySelect);
}

/** Converts the data of a form with the partial "registrationFields". Brindlo's own API expects the password twice. */
export const registrationOf = ({ first, ...fields }: Attributes): Registration => ({
  firstName: fields.firstName,
  lastName: fields.lastName,
  email: fields.email,
  'plainPassword[first]': first,
  'plainPassword[second]': first,
  country: fields.country,
  zipCode: fields.zipCode,
});

/** The email address of a registration that got no response. Brindlo's own API may have created its account. */
let unanswered: string | undefined;

/** Creates the account of an owner or an expert, and returns `data`. `sendForm` can show the errors that it throws. */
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
    // The email address is taken because an earlier attempt has created this account, although its response got lost.
    if (errors?.email && email === unanswered) return data;
    if (!isRefused(status)) unanswered = email;
    nameAsInForm(errors);
    throw failure;
  }
  return data;
}

/**
 * Renames the error of the password, so that the form can show it: `plainPassword` is the field `first` in the form.
 */
function nameAsInForm(errors?: Record<string, unknown> | null): void {
  const [password] = ErrorManager.getError('first', errors?.plainPassword);
  if (!password) return;
  errors!.first = password.msg;
  delete errors!.plainPassword;
}

const name = /^[A-Za-z\u00C0-\u00FF -]+$/;
const nameError = (value: string) => !name.test(value) && t('register.error.name', { value });

/** Returns the errors that people have to correct before the form is sent, by field. */
export function missingFields(data: Registration): Record<string, string | false> {
  return {
    firstName: data.firstName ? nameError(data.firstName) : t('register.error.first-name'),
    lastName: data.lastName ? nameError(data.lastName) : t('register.error.last-name'),
    email: !data.email && t('register.error.email'),
    first: !data['plainPassword[first]'] && t('register.error.password'),
    zipCode: data.country === 'US' && !data.zipCode && t('register.error.zipcode'),
  };
}

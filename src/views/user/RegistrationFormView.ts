import { declarePartial } from '@/lib/partials';
import { countrySelect } from '@/templates/countrySelectPartial';
import registrationFields from '@/templates/user/registrationFields.html?template';
import { ErrorManager, type ErrorMeta } from '@/util/ErrorManager';
import { RegisterService } from '@/util/RegisterService';
import { AccountFormView } from '@/views/AccountFormView';
import type { Registration } from './registration';

/** A form that makes a pet owner's account. Its template has the partial "registrationFields". */
export class RegistrationFormView extends AccountFormView {
  override initialize(): void {
    declarePartial('countrySelect', countrySelect);
    declarePartial('registrationFields', registrationFields);
  }

  protected registration(): Registration {
    const field = (name: string) => this.value(`tessaron_form_${name}`);
    return {
      firstName: field('firstName'),
      lastName: field('lastName'),
      email: field('email'),
      'plainPassword[first]': field('first'),
      'plainPassword[second]': field('first'),
      country: field('country'),
      zipCode: field('zipCode'),
    };
  }

  /** Whether there is an account now; a refusal is shown at the form. */
  protected async createAccount(data: Registration): Promise<boolean> {
    const made = await this.send(RegisterService.register(data, 'users'), (meta, failure) => {
      if (failure.status === 429) ErrorManager.renderModalError(failure.responseText);
      else ErrorManager.renderErrors(withPasswordField(meta), { container: this.$el });
    });
    return !!made;
  }
}

/** The own API names the password by its record, the form by the part that people type. */
function withPasswordField(meta?: ErrorMeta): ErrorMeta | undefined {
  const password = ErrorManager.getError('first', meta?.errors?.plainPassword)[0];
  return password ? { ...meta, errors: { ...meta!.errors, first: password.msg } } : meta;
}

import $ from 'jquery';
import type { Attributes, View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { whenOnScreen } from '@/lib/onScreen';
import { isRefused, isSignedOut } from '@/lib/requests';
import { catchFocus } from '@/navigation/pageFocus';
import { ErrorManager, type ErrorMeta, metaOf } from '@/util/ErrorManager';

/** The steps of sending a form. `data` contains the values of its fields, see `readForm`. */
interface Sending<Answer> {
  /** Returns an error message for each wrong field, by field name. If there are any, nothing is sent. */
  check?(data: Attributes): Record<string, string | false | undefined>;
  /** Sends the data. Everything that has to happen even if people leave the page in the meantime also belongs here. */
  send(data: Attributes): PromiseLike<Answer>;
  /**
   * Runs after a success. If people have left the page, it runs when they come back. It can return the address of the
   * next page, which replaces the form in the browser's history, so that people can't go back and send the form again.
   */
  done?(answer: Answer): unknown;
  /** Shows the reason when the service refuses the data. Without this function, the form shows the errors itself. */
  refused?(meta: ErrorMeta | undefined, failure: JQueryXHR): unknown;
}

/** An error that `send` can throw. People see `message` in the banner, and each of the `errors` at its field. */
export class FormError extends Error {
  constructor(
    message: string,
    readonly errors: Record<string, string> = {},
  ) {
    super(message);
  }
}

/**
 * Sends a form. Call it in the handler of the `submit` event of any view, such as a page, a dialog or a part of a page:
 *
 *     save(event: JQuery.TriggeredEvent): Promise<void> {
 *       return sendForm(event, {
 *         send: (data) => this.model.save(data),
 *         done: () => app.goBackOr('/pets/'),
 *       });
 *     }
 *
 * Further clicks are ignored until the form has been sent. If that fails, the typed text stays, and the errors are
 * shown at the fields: an error for "email" at the field with the id "tessaron_form_email". Other errors are shown in
 * the banner.
 */
export async function sendForm<Answer>(
  event: JQuery.TriggeredEvent,
  { check, send, done, refused }: Sending<Answer>,
): Promise<void> {
  event.preventDefault();
  const form: HTMLFormElement = event.target.closest('form');
  if (form.getAttribute('aria-busy')) return;
  const place = form.closest('[data-role="page"], .modal') ?? form;
  const data = readForm(form);
  (document.activeElement as HTMLElement | null)?.blur();
  ErrorManager.clearErrors();
  const busy = $(form).find('[type="submit"]').add(form).attr('aria-busy', 'true');
  try {
    const errors = Object.entries(check?.(data) ?? {}).filter(([, message]) => message);
    if (errors.length) return showErrors(form, { errors: Object.fromEntries(errors) });
    const answer = await whileLoading(send(data));
    const next = (await isSeen(place)) && (await done?.(answer));
    if (typeof next === 'string') app.navigate(next, { replace: true });
  } catch (failure) {
    if (await isSeen(place)) {
      if (refused && isRefusal(failure)) refused(metaOf(failure), failure as JQueryXHR);
      else explain(form, failure);
    }
    // A programming error is thrown again, so that it gets into the log.
    if (failure instanceof Error && !(failure instanceof FormError)) throw failure;
  } finally {
    busy.removeAttr('aria-busy');
    // If no field is wrong, moves the focus to the button. A field with the focus would open the phone's keyboard
    // again.
    if (document.activeElement === document.body) busy.filter('[type="submit"]').first().trigger('focus');
    catchFocus();
  }
}

/**
 * Returns whether the request of a button has succeeded. If it has failed, the banner shows the reason. If people have
 * left the page, the promise resolves when they come back:
 *
 *     if (await succeeds(this, this.model.delete())) app.navigate('/pets/', { replace: true });
 */
export async function succeeds(view: View, request: PromiseLike<unknown>): Promise<boolean> {
  ErrorManager.clearErrors();
  try {
    await view.when(whileLoading(request));
    return true;
  } catch (failure) {
    ErrorManager.renderErrors(metaOf(failure));
    return false;
  }
}

/**
 * Returns the values of all fields that have a name: the text as it was typed, true or false for a checkbox, and a list
 * of the selected values for checkboxes with a `value`. Files and disabled fields are left out.
 */
export function readForm(form: HTMLFormElement): Attributes {
  const data: Attributes = {};
  for (const field of $(form.elements).filter('input, select, textarea').get() as HTMLInputElement[]) {
    const { name, type, value, checked } = field;
    if (!name || type === 'file' || field.matches(':disabled')) continue;
    if (type === 'radio') data[name] = checked ? value : (data[name] ?? '');
    else if (type !== 'checkbox') data[name] = $(field).val();
    else if (!field.hasAttribute('value')) data[name] = checked;
    else data[name] = [...(data[name] ?? []), ...(checked ? [value] : [])];
  }
  return data;
}

/**
 * Resolves when people see the page of the form, which can be when they come back to it. The result is false if the
 * form was in a dialog that is closed by then.
 */
const isSeen = (place: Element): Promise<boolean> =>
  new Promise((resolve) => whenOnScreen(place, () => resolve(place.isConnected)));

/**
 * Whether the service has refused the data itself. False if no valid response has arrived, if the service has failed,
 * or if the sign-in has expired.
 */
const isRefusal = (failure: unknown): boolean => {
  const status = (failure as JQueryXHR | undefined)?.status ?? 400;
  return !(failure instanceof Error) && isRefused(status) && !isSignedOut(failure ?? {});
};

function explain(form: HTMLFormElement, failure: unknown): void {
  if (failure instanceof FormError) {
    showErrors(form, failure);
    ErrorManager.renderModalError(failure.message);
  } else showErrors(form, metaOf(failure));
}

function showErrors(form: HTMLFormElement, meta?: ErrorMeta): void {
  ErrorManager.renderErrors(meta, { container: form });
  if (!form.contains(document.activeElement)) $(form).find('[aria-invalid="true"]').first().trigger('focus');
}

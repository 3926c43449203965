import $ from 'jquery';
import type { Attributes, View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { whenOnScreen } from '@/lib/onScreen';
import { isSignedOut } from '@/lib/requests';
import { catchFocus } from '@/navigation/pageFocus';
import { ErrorManager, type ErrorMeta, metaOf } from '@/util/ErrorManager';

/** What a form does; `data` is what stands in its fields, see `readForm`. */
interface Sending<Answer> {
  /** What people have to put right first, by field name. Nothing is sent while there is any. */
  check?(data: Attributes): Record<string, string | false | undefined>;
  /** Sends, and does what has to follow even when people leave the form meanwhile. */
  send(data: Attributes): PromiseLike<Answer>;
  /**
   * Shows the success, to people who have left the page when they come back. The address it may return takes the form's
   * place: nobody comes back to a form that has done its work, and would do it again.
   */
  done?(answer: Answer): unknown;
  /** Shows why the service refused, where that isn't said at the fields. */
  refused?(meta: ErrorMeta | undefined, failure: JQueryXHR): unknown;
}

/** Thrown while a form is sent: the reason for people to read, in the banner and at the fields it names. */
export class FormError extends Error {
  constructor(
    message: string,
    readonly errors: Record<string, string> = {},
  ) {
    super(message);
  }
}

/**
 * Sends a form, once at a time, from the `submit` event of any view (page, dialog or part of a page):
 *
 *     save(event: JQuery.TriggeredEvent): Promise<void> {
 *       return sendForm(event, {
 *         send: (data) => this.model.save(data),
 *         done: () => app.goBackOr('/pets/'),
 *       });
 *     }
 *
 * Its submit button is busy meanwhile. What was typed stays on every failure, which is said at the fields (their ids are
 * "tessaron_form_" and the service's names for them), else in the banner.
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
    // A fault in the code is for the log, too.
    if (failure instanceof Error && !(failure instanceof FormError)) throw failure;
  } finally {
    busy.removeAttr('aria-busy');
    // Keeps the focus in the form when no field is wrong. A focused field would open a phone's keyboard again.
    if (document.activeElement === document.body) busy.filter('[type="submit"]').first().trigger('focus');
    catchFocus();
  }
}

/**
 * Whether what a button has sent goes well; the banner says why not. People who have left the page hear it when they come back:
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
 * The named fields of a form: texts as typed, true or false for a tick box, and the list of ticked values for tick boxes
 * that have a `value`. Left out are files and what is disabled.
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

/** Whether people see the form. On a page that they have left, that is when they come back; a closed dialog is gone. */
const isSeen = (place: Element): Promise<boolean> =>
  new Promise((resolve) => whenOnScreen(place, () => resolve(place.isConnected)));

/** Otherwise nobody has looked at it: no answer, a fault in the service, a hotel's login page, or an ended sign-in. */
const isRefusal = (failure: unknown): boolean => {
  const status = (failure as JQueryXHR | undefined)?.status ?? 400;
  return !(failure instanceof Error) && status >= 400 && status < 500 && !isSignedOut(failure ?? {});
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

import $ from 'jquery';
import _ from 'underscore';
import { t } from '@/lib/phrases';
import { isAway, isSignedOut, mayBeDone } from '@/lib/requests';
import './ErrorManager.scss';

/** The part of a response from Brindlo's own API that describes errors. */
export interface ErrorMeta {
  code?: number;
  message?: string;
  /**
   * The errors by field name. Each is a text, a record with a `message`, or a record of further entries. `global` is for
   * errors of the whole form.
   */
  errors?: Record<string, unknown> | null;
}

export interface FieldErrorOptions {
  title?: string;
  /** The element in which the fields are looked up. The default is the page on screen. */
  container?: string | Element | JQuery;
  /** Puts the message at the end of the field's parent element. */
  isPetFormModal?: boolean;
  /** Removes the message after two seconds. */
  autoDestroy?: boolean;
}

/**
 * Returns the errors in the response to a failed request. If the response has none, returns a message that explains the
 * failure and says what people can do.
 */
export function metaOf(failure: unknown): ErrorMeta {
  const { status, responseJSON } = (failure ?? {}) as Partial<JQueryXHR>;
  const { errors, ...meta }: ErrorMeta = responseJSON?.meta ?? {};
  if (!_.isEmpty(errors)) return { ...meta, errors };
  const reason = status === 400 && !responseJSON?.meta ? shopsReason(responseJSON) : undefined;
  return reason ?? { ...meta, message: meta.message || reasonOf(failure) };
}

/**
 * Returns the reason why the e-commerce service refused a request. Its response has a `detail`, a list of messages, or a
 * list of messages for each field.
 */
function shopsReason(answer: unknown): ErrorMeta | undefined {
  if (!answer || typeof answer !== 'object') return undefined;
  const [reason] = Array.isArray(answer) ? answer : [(answer as { detail?: unknown }).detail];
  if (typeof reason === 'string') return { message: reason };
  const lists = Object.entries(answer).filter(([, messages]) => Array.isArray(messages) && messages.length);
  return lists.length ? ErrorManager.formatErrorsAsApi(Object.fromEntries(lists)) : undefined;
}

function reasonOf(answer: unknown): string {
  const failure = (answer ?? {}) as Partial<JQueryXHR>;
  const { status, statusText } = failure;
  if (isSignedOut(failure)) return t('login.expired');
  if (mayBeDone(failure)) return t('http.unknown');
  if (statusText === 'timeout') return t('http.timeout');
  if (status === 0) return t('form.error.connection');
  return t(isAway(status) ? 'http.away' : 'http.error');
}

const idPrefix = 'tessaron_form_';

/** In milliseconds. If a confirmation is newer than this when a page opens, it belongs to that page and stays. */
const confirmationAge = 1000;

/** Shows errors and confirmations: in a banner at the top of the page, and at the fields of a form. */
export const ErrorManager = {
  renderModalError(message: string): void {
    ErrorManager.renderModal(`<p role="alert">${_.escape(message)}</p>`, 'error');
  },

  renderModalSuccess(message: string): void {
    ErrorManager.renderModal(`<p>${_.escape(message)}</p>`, 'success');
  },

  /** Shows an error with a button that tries again. */
  offerRetry(message: string, retry: () => unknown): JQuery {
    const button = `<button type="button" class="btn btn--small">${t('page.loadFailure.button')}</button>`;
    const banner = ErrorManager.renderModal(`<p role="alert">${_.escape(message)}</p>${button}`, 'error');
    banner.find('.btn').on('click', retry);
    return banner.addClass('e-retry');
  },

  /** Removes the banner with the retry button. Call it when a page has opened or is no longer wanted. */
  clearRetry(): void {
    $('#errormanager > .e-retry').remove();
  },

  /** Shows a banner that replaces the previous one. `body` is HTML. */
  renderModal(body: string, kind: 'error' | 'success'): JQuery {
    const banner = $(`<div class="alert alert-danger alert-dismissable ${kind}">
      <button type="button" role="button" class="close" aria-label="Close notification alert">×</button>
      <strong>${body}</strong>
    </div>`);
    banner.on('click', () => banner.fadeOut(300, () => banner.remove()));
    ErrorManager.clearBanner();
    return banner.data('since', Date.now()).appendTo('#errormanager');
  },

  /** Removes a confirmation that belongs to the previous page. Call it when another page opens. */
  clearConfirmation(): void {
    const banner = $('#errormanager > .success');
    if (Date.now() - banner.data('since') > confirmationAge) banner.remove();
  },

  clearBanner(): void {
    $('#errormanager').empty();
  },

  /** Marks a field as wrong and shows the message `title` at it, until people change the field. */
  renderTooltipError(element: JQuery, options: FieldErrorOptions = {}): void {
    const field = element.first();
    if (!field.length) return;
    removeFieldError(field);
    const id = _.uniqueId('field-error-');
    const message = $('<p class="tooltip field__error" role="alert">')
      .attr('id', id)
      .text(options.title ?? '');
    place(message, field, options.isPetFormModal);
    field.addClass('error').attr({ 'aria-invalid': 'true', 'aria-describedby': id });
    const end = () => {
      if (field.attr('aria-describedby') === id) removeFieldError(field);
    };
    // "change" alone would come too late: the button below would move up while people press it.
    field.one('input.fieldError change.fieldError', end);
    if (options.autoDestroy) window.setTimeout(end, 2000);
  },

  renderTooltipErrors(errors: { element: JQuery; title: string }[]): void {
    for (const { element, title } of errors) ErrorManager.renderTooltipError(element, { title });
  },

  /**
   * Shows the errors in a response from Brindlo's own API at their fields. Errors without a field are shown in the
   * banner.
   */
  renderErrors(meta?: ErrorMeta | null, options: FieldErrorOptions = {}): void {
    const errors = startOver(meta);
    const scope = $((options.container ?? globalThis.activePageId) as string);
    const withoutField = new Set<string>();
    let hasFocus = false;
    for (const [name, entry] of Object.entries(errors)) {
      for (const { key, msg } of ErrorManager.getError(name, entry)) {
        const field = name === 'global' ? $() : fieldOf(key, scope);
        if (!field.length) withoutField.add(msg);
        ErrorManager.renderTooltipError(field, { ...options, title: msg });
        // After the message is there, so that the page scrolls far enough to show it.
        if (!hasFocus && field.is('input, textarea, select')) {
          field.trigger('focus');
          hasFocus = true;
        }
      }
    }
    const shown = scope.find('.field__error').text();
    const rest = [...withoutField].filter((msg) => !shown.includes(msg));
    if (rest.length) ErrorManager.renderModalError(rest.join(' '));
  },

  /** Returns the messages in a field's entry. The key of a nested message is the path to it, joined by "_". */
  getError(name: string, entry: unknown): { key: string; msg: string }[] {
    if (typeof entry === 'string') return entry ? [{ key: name, msg: entry }] : [];
    if (!entry || typeof entry !== 'object') return [];
    const parts = Object.entries(entry);
    if (parts.length === 1 && parts[0]![0] === 'message') return ErrorManager.getError(name, parts[0]![1]);
    return parts
      .filter(([key]) => key !== 'message')
      .flatMap(([key, nested]) => ErrorManager.getError(`${name}_${key}`, nested));
  },

  /** Shows all messages in a response from Brindlo's own API in one banner. */
  renderErrorsInModal(meta?: ErrorMeta | null): void {
    const messages = Object.values(startOver(meta))
      .map((entry) => (typeof entry === 'string' ? entry : ((entry as ErrorMeta | null)?.message ?? '')))
      .filter(Boolean);
    if (messages.length) {
      ErrorManager.renderModal(
        messages.map((message) => `<p role="alert">${_.escape(message)}</p>`).join(''),
        'error',
      );
    }
  },

  /** Removes all banners and all messages at fields. */
  clearErrors(): void {
    $('.alert-danger').remove();
    $('[aria-describedby^="field-error-"]').each((_index, field) => removeFieldError($(field)));
    $('.tooltip').remove();
  },

  raise(message: string): never {
    throw new Error(message);
  },

  /** Converts errors of the e-commerce API to the format of Brindlo's own API, with only one message per field. */
  formatErrorsAsApi(data: Record<string, unknown>): { errors: Record<string, unknown> } {
    for (const [name, messages] of Object.entries(data)) {
      if (Array.isArray(messages)) data[name] = messages[0];
    }
    return { errors: data };
  },
};

/**
 * Removes the errors on screen, and returns those of a new response, by field. If the response has no `errors`, shows
 * its message in the banner.
 */
function startOver(meta?: ErrorMeta | null): Record<string, unknown> {
  ErrorManager.clearErrors();
  const message = meta ? !('errors' in meta) && meta.message : t('http.error');
  if (message) ErrorManager.renderModalError(message);
  return meta?.errors ?? {};
}

/** Returns the field that an error names, by its id or else by its name. */
function fieldOf(key: string, scope: JQuery): JQuery {
  const field = scope.find(`#${$.escapeSelector(idPrefix + key)}`);
  return field.length ? field : scope.find(`[name="${$.escapeSelector(key)}"]`).first();
}

function place(message: JQuery, field: JQuery, atParentsEnd = false): void {
  const group = atParentsEnd ? field.parent() : field.closest('.field');
  if (group.length) group.append(message);
  else field.add(field.closest('label')).first().after(message);
}

function removeFieldError(field: JQuery): void {
  const id = field.attr('aria-describedby');
  if (!id?.startsWith('field-error-')) return;
  $(`#${id}`).remove();
  field.off('.fieldError').removeClass('error').removeAttr('aria-invalid aria-describedby');
}

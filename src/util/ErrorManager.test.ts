import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import { t } from '@/lib/phrases';
import { ErrorManager, metaOf } from './ErrorManager';

const message = (field: string) => $(`#${$(`#tessaron_form_${field}`).attr('aria-describedby')}`).text();
const banner = () => $('#errormanager').text().replace('×', '').trim();

beforeEach(() => {
  globalThis.activePageId = '#page-0';
  $(document.body).html(`<div id="errormanager"></div>
    <form id="page-0">
      <button id="tessaron_form_send"></button>
      <input id="tessaron_form_email">
      <select id="tessaron_form_phoneNumbers_0_number"></select>
    </form>
    <form id="dialog"><input id="tessaron_form_date"></form>`);
});

test('errors are shown at their fields, nested ones too, and the first wrong field gets the focus', () => {
  const phoneNumbers = [{ number: 'Too short', message: 'ignored' }];
  ErrorManager.renderErrors({
    message: 'not shown',
    errors: {
      send: 'Wait',
      phoneNumbers,
      email: { message: '<b>Taken</b>' },
      global: 'Try later',
      other: null,
    },
  });

  expect(message('send')).toBe('Wait');
  expect(message('phoneNumbers_0_number')).toBe('Too short');
  expect(message('email')).toBe('<b>Taken</b>');
  expect(banner()).toBe('Try later');
  expect(document.activeElement?.id).toBe('tessaron_form_phoneNumbers_0_number');
});

test('an error is shown at its field in the container, or in the banner if the container lacks the field', () => {
  const errors = { date: 'You must choose a date', email: 'Not in the dialog' };
  ErrorManager.renderErrors({ code: 400, errors }, { container: '#dialog' });
  expect(message('date')).toBe('You must choose a date');
  expect(message('email')).toBe('');
  expect(banner()).toBe('Not in the dialog');
});

test.each([
  ['no error part', undefined, t('http.error')],
  ['only a message', { code: 400, message: 'Closed <today>' }, 'Closed <today>'],
  ['neither message nor errors', { code: 400 }, ''],
  ['empty errors', { message: 'hidden', errors: null }, ''],
])('the banner for a response with %s', (_case, meta, shown) => {
  ErrorManager.renderModalSuccess('Saved');
  ErrorManager.renderErrors(meta);
  expect(banner()).toBe(shown);
});

test.each([{ code: 500 }, { message: '', errors: [] }, undefined])(
  'a failed request with only %j shows the general error message',
  (meta) => {
    ErrorManager.renderErrors(metaOf({ status: 500, responseJSON: { meta } }));
    expect(banner()).toBe(t('http.error'));
  },
);

test("a field's message is removed by a change of the field, after two seconds, or with all errors", () => {
  vi.useFakeTimers();
  const field = $('#tessaron_form_email');
  ErrorManager.renderTooltipError(field, { title: 'Wrong' });
  field.trigger('change');
  expect(message('email')).toBe('');
  expect(field.hasClass('error')).toBe(false);

  ErrorManager.renderTooltipError(field, { title: 'Wrong', autoDestroy: true });
  vi.advanceTimersByTime(2000);
  expect(message('email')).toBe('');

  ErrorManager.renderTooltipError(field, { title: 'Wrong' });
  ErrorManager.renderModalSuccess('Saved');
  ErrorManager.clearErrors();
  expect(document.body.textContent).not.toMatch(/Wrong|Saved/);
  vi.useRealTimers();
});

test('the messages of all fields are shown in one banner, only the first of each list', () => {
  const meta = ErrorManager.formatErrorsAsApi({ email: ['Taken', 'Too long'], zip: 'Unknown' });
  ErrorManager.renderErrorsInModal(meta);
  expect(
    $('#errormanager p')
      .map((_index, line) => $(line).text())
      .get(),
  ).toEqual(['Taken', 'Unknown']);
});

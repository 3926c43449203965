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

test('an answer names its fields, however deep they lie, and the first field gets the focus', () => {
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

test('fields are looked up inside the container; what belongs to none stands in the banner', () => {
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
])('an answer with %s', (_case, meta, shown) => {
  ErrorManager.renderModalSuccess('Saved');
  ErrorManager.renderErrors(meta);
  expect(banner()).toBe(shown);
});

test.each([{ code: 500 }, { message: '', errors: [] }, undefined])(
  'a failure that only says %j is told',
  (meta) => {
    ErrorManager.renderErrors(metaOf({ status: 500, responseJSON: { meta } }));
    expect(banner()).toBe(t('http.error'));
  },
);

test("a field's message goes when the field changes, by itself when asked to, and with all errors", () => {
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

test('all messages fit into one banner, and lists of messages into the own form', () => {
  const meta = ErrorManager.formatErrorsAsApi({ email: ['Taken', 'Too long'], zip: 'Unknown' });
  ErrorManager.renderErrorsInModal(meta);
  expect(
    $('#errormanager p')
      .map((_index, line) => $(line).text())
      .get(),
  ).toEqual(['Taken', 'Unknown']);
});

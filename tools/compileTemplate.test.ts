import { expect, test } from 'vitest';
import * as helpers from '@/lib/templateHelpers';
import { compileTemplate } from './compileTemplate.ts';

globalThis.PLACEHOLDER_IMAGE = 'placeholder.png';

/** What a template draws. */
function draw(text: string, data?: object): string {
  const [, ...code] = compileTemplate(text, 'test.html').replace('export default', 'return').split('\n');
  return new Function('$', code.join('\n'))(helpers)(data);
}

test.each<[what: string, text: string, data: object, markup: string]>([
  ['text is escaped, markup is not', '{{ pet }}<%= pet %>', { pet: '<i>' }, '&lt;i&gt;<i>'],
  [
    'code runs, with names of its own',
    '<% for (const n of list) { %>{{ n }},<% } %>',
    { list: [1, 2] },
    '1,2,',
  ],
  ['a missing value draws nothing', '{{ obj.pet }}<%= pet %>{{ null }}', {}, ''],
  ['zero is a value', '{{ count }}<%= count %>', { count: 0 }, '00'],
  [
    'helpers are there by name',
    "{{ cut('Retriever', 3) }} {{ config.constants.APP_NAME }}",
    {},
    'Ret... Brindlo',
  ],
  ['so is what the page knows', '{{ obj.picture || PLACEHOLDER_IMAGE }}', {}, 'placeholder.png'],
  ["the data's own member comes before a helper", '{{ cut }}', { cut: 'short' }, 'short'],
  ['braces over two lines are text', '{{\n}}`', {}, '{{\n}}`'],
])('%s', (_what, text, data, markup) => {
  expect(draw(text, data)).toBe(markup);
});

test('code that cannot be read is reported with its file', () => {
  expect(() => compileTemplate('<% if (pet { %>', 'pets.html')).toThrow(/^pets\.html has code/);
});

import { expect, test } from 'vitest';
import * as helpers from '@/lib/templateHelpers';
import { compileTemplate } from './compileTemplate.ts';

globalThis.PLACEHOLDER_IMAGE = 'placeholder.png';

/** Compiles a template, and returns its output for this data. */
function draw(text: string, data?: object): string {
  const [, ...code] = compileTemplate(text, 'test.html').replace('export default', 'return').split('\n');
  return new Function('$', code.join('\n'))(helpers)(data);
}

test.each<[what: string, text: string, data: object, markup: string]>([
  ['escapes {{ }}, but not <%= %>', '{{ pet }}<%= pet %>', { pet: '<i>' }, '&lt;i&gt;<i>'],
  [
    'runs code, which can declare variables',
    '<% for (const n of list) { %>{{ n }},<% } %>',
    { list: [1, 2] },
    '1,2,',
  ],
  ['shows nothing for a missing value', '{{ obj.pet }}<%= pet %>{{ null }}', {}, ''],
  ['shows zero', '{{ count }}<%= count %>', { count: 0 }, '00'],
  [
    'finds helpers by their names',
    "{{ cut('Retriever', 3) }} {{ config.constants.APP_NAME }}",
    {},
    'Ret... Brindlo',
  ],
  [
    'finds global variables of the page by their names',
    '{{ obj.picture || PLACEHOLDER_IMAGE }}',
    {},
    'placeholder.png',
  ],
  ['prefers a member of the data to a helper with the same name', '{{ cut }}', { cut: 'short' }, 'short'],
  ['treats braces over two lines as text', '{{\n}}`', {}, '{{\n}}`'],
])('%s', (_what, text, data, markup) => {
  expect(draw(text, data)).toBe(markup);
});

test('an error in the code of a template names the file', () => {
  expect(() => compileTemplate('<% if (pet { %>', 'pets.html')).toThrow(/^pets\.html has code/);
});

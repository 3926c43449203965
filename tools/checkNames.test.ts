import { expect, test, vi } from 'vitest';
import { checkNames } from './checkNames.ts';
import { compileTemplate } from './compileTemplate.ts';

/** Returns the error message of a build with these files, or undefined when the build succeeds. */
function faultsOf(files: Record<string, string>): string | undefined {
  const plugin = checkNames() as unknown as {
    transform: { handler(css: string, id: string): void };
    moduleParsed(module: { id: string; code: string }): void;
    buildEnd(this: { error(fault: string): void }): void;
  };
  for (const [name, text] of Object.entries(files)) {
    const id = `${process.cwd()}/src/${name}`;
    if (name.endsWith('.scss')) plugin.transform.handler(text, id);
    else plugin.moduleParsed({ id, code: name.endsWith('.html') ? compileTemplate(text, name) : text });
  }
  const error = vi.fn();
  plugin.buildEnd.call({ error });
  return error.mock.lastCall?.[0];
}

test.each<[what: string, files: Record<string, string>, fault?: string]>([
  [
    'accepts known names',
    {
      'a.html':
        "{{ t('page.error') }}{{ priceOf(2) }}<%= partial('row') %><% const two = () => 2; %>{{ two() }}",
      'a.ts': "declarePartial('row', row); page({ priceOf });",
    },
  ],
  [
    'reports an unknown phrase in code',
    { 'a.ts': "t(old ? 'page.error' : 'page.eror')" },
    'a.ts: there is no phrase "page.eror".',
  ],
  [
    'reports an unknown phrase in a template',
    { 'a.html': "{{ t('no.such') }}" },
    'a.html: there is no phrase "no.such".',
  ],
  [
    "reports another feature's phrase",
    { 'modules/feed/a.ts': "const key = 'shop.cart.forgotten'" },
    'modules/feed/a.ts: "shop.cart.forgotten" is in modules/shop/cart/phrases.json, so only files in that folder can use it. Phrases for several features belong in phrases/en-US.',
  ],
  [
    'reports an unknown fragment',
    { 'a.html': "<%= partial('rwo') %>" },
    'a.html: there is no fragment "rwo".',
  ],
  [
    'reports a missing picture',
    { 'a.html': '<img src="{{ assets_url }}images/no.svg">' },
    'a.html: there is no images/no.svg.',
  ],
  [
    'reports a style property that is never set',
    { 'a.scss': '.a .b { --own: 0; top: var(--own); left: var(--lost) }' },
    'a.scss: nothing sets --lost.',
  ],
  [
    'reports an unknown helper',
    { 'a.html': '{{ formatDaet(day) }}' },
    'a.html: there is no helper "formatDaet".',
  ],
  [
    'reports a class that two features style',
    { 'a.scss': '.bio, .a .b { top: 0 }', 'b.scss': '@media print { .bio:hover { top: 0 } } .b { top: 0 }' },
    'b.scss: a.scss styles ".bio" too.',
  ],
])('%s', (_what, files, fault) => {
  expect(faultsOf(files)).toBe(fault);
});

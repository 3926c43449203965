import { expect, test } from 'vitest';
import { excerptOf } from './records.ts';

test('an excerpt has no marks of Markdown, and its list items are sentences', () => {
  const text =
    '## Moving\n\nGive her **one** [room](/rooms/).\n\n- Put food there\n- Wait!\n\nShe will come.';
  expect(excerptOf(text)).toBe('Moving. Give her one room. Put food there. Wait! She will come.');
  expect(excerptOf(text, 20)).toBe('Moving. Give her one');
  expect(excerptOf(text, 19)).toBe('Moving. Give her');
});

import { expect, test } from 'vitest';
import { Brindlo } from './brindlo';

const outside = (target: string, text: string, more = '') =>
  `<a href="${target}" class="external-link${more}" rel="noopener noreferrer">${text}</a>`;
const inside = (path: string, text: string) => `<a href="${path}" data-router>${text}</a>`;

test.each([
  ['see www.vets.example today', `see ${outside('http://www.vets.example', 'vets.example')} today`],
  ['HTTPS://www.vets.example/a?b=1.', outside('HTTPS://www.vets.example/a?b=1.', 'vets.example/a?b=1.')],
  ['photo.jpg from ann@vets.example', 'photo.jpg from ann@vets.example'],
  ['javascript:alert(1) http://localhost', 'javascript:alert(1) http://localhost'],
  ['https://www.brindlo.test', inside('/', 'brindlo.test')],
  ['http://brindlo.test/question/?id=5', inside('/question/?id=5', 'brindlo.test/question/?id=5')],
  ['http://brindlo.test//vets.example/', inside('/vets.example/', 'brindlo.test//vets.example/')],
  ['http://a.example/"onclick=x', outside('http://a.example/&quot;onclick=x', 'a.example/"onclick=x')],
])('finds the links in "%s"', (text, markup) => {
  expect(Brindlo.formatLinks(text)).toBe(markup);
});

test('looking for links in a very long word takes little time', () => {
  const word = 'w'.repeat(5000);
  expect(Brindlo.formatLinks(word)).toBe(word);
});

test('line breaks in a text become <br>', () => {
  expect(Brindlo.formatText('a\r\nb\nc')).toBe('a<br />b<br />c');
  expect(Brindlo.formatStyledText('www.a.example\n', 'big')).toBe(
    `${outside('http://www.a.example', 'a.example', ' big')}<br />`,
  );
});

test.each([
  ['  Affenpinscher', true],
  ['yorkie', false],
  ['', false],
])('"%s" starts with a vowel: %s', (text, answer) => {
  expect(Brindlo.startsWithVowel(text)).toBe(answer);
});

/*
 * Draws templates with small records and checks the HTML they return. A template returns a string,
 * which `draw` parses so that jQuery can query it, while empty output is compared as trimmed text.
 * The setup runs once, so the tests share the declared partials, `localStorage` and the state of
 * `MarkdownManager`, which stays started after the last test.
 */
import $ from 'jquery';
import { beforeAll, expect, test } from 'vitest';
import { Brindlo } from '@/brindlo';
import { declarePartial, partial } from '@/lib/partials';
import type { Template } from '@/lib/template';
import { MarkdownManager } from '@/util/MarkdownManager';
import commonQuestions from './commonQuestions.html?template';
import conditionNavigation from './conditionNavigation.html?template';
import mustReadArticles from './mustReadArticles.html?template';
import answerListItem from './openforum/answerListItem.html?template';
import similarContent from './similarContent.html?template';
import { startTemplates } from './startTemplates';
import whatNext from './whatNext.html?template';

beforeAll(() => {
  globalThis.Brindlo = Brindlo;
  // `partial` returns an empty string for an undeclared name, so the banner test needs this call
  // first.
  startTemplates();
});

/**
 * The wrapper is needed because `find` searches only descendants and would miss elements at the
 * top level of a template.
 */
const draw = (template: Template, data?: object) => $('<div>').html(template(data));

test('a partial that is declared again replaces the first one, and an unknown partial is empty', () => {
  declarePartial('greeting', () => 'Hi');
  declarePartial('greeting', () => 'Hello');
  expect(partial('greeting')).toBe('Hello');
  expect(partial('nobody')).toBe('');
});

test.each([mustReadArticles, similarContent])('a list without entries is empty', (list) => {
  expect(list({ data: [], title: 'More' }).trim()).toBe('');
});

test('the next steps have a fixed order, whatever the order of `cards`', () => {
  // The `&` in the id must come out as `%26`. Otherwise the address would carry the id 1 and a
  // separate parameter `x`.
  const links = draw(whatNext, { cards: [3, 5, 0], options: { questionId: '1&x' } }).find('a');
  expect(links.get().map((link) => link.getAttribute('href'))).toEqual([
    '/question/related/?id=1%26x',
    expect.stringContaining('pet-insurance'),
    '/profile/',
  ]);
});

test('the links of a condition include related conditions only when there are some', () => {
  expect(draw(conditionNavigation, { data: {} }).find('a')).toHaveLength(9);
  expect(draw(conditionNavigation, { data: { similar_petcondition: [{}] } }).find('a')).toHaveLength(10);
});

test('a banner cannot run a script', () => {
  const banner = { id: 'b', linkUrl: 'javascript:alert(1)', imageUrl: '"><script>', size: {}, altText: '' };
  expect($(partial('adCitrusPartialInHouse', { banner })).find('a').attr('href')).toBe('#');
  expect(partial('adCitrusPartial', { banner: {} }).trim()).toBe('');
});

test('a common question links to its page, or opens its answer in place', () => {
  const expert = { id: 4, user: { first_name: 'Maya', last_name: 'Lind', avatar_image: null } };
  // With 181 characters, the answer is one too long, so 180 characters and three dots are
  // expected.
  const answer = { answer: 'x'.repeat(181), helpful: 0, expert };
  const block = draw(commonQuestions, {
    title: 'Questions',
    questions: [
      { id: 1, question: 'Barking?' },
      { id: 2, question: 'Exercise?', answer },
    ],
  });
  expect(block.find('a[href="/question/?id=1"]').text()).toContain('Barking?');
  expect(block.find('button.e-toggle-answer').attr('aria-expanded')).toBe('false');
  expect(block.find('.module__relatedQuestions__text').text()).toBe(`${'x'.repeat(180)}...`);
});

/**
 * `more` is spread last, so a test can replace any of the default fields. The expert has the id 4,
 * but the account behind the expert has the id 40.
 */
const answer = (more: object) => ({
  id: 9,
  answer: '<script>see a vet</script>',
  created_at: 1_700_000_000,
  helpful: 2,
  mordor: '7',
  expert: { id: 4, short_bio: 'Bio', user: { id: 40, first_name: 'Maya', last_name: 'Lind' } },
  ...more,
});

// Id 7 equals `mordor`, although one is a number and the other a string, and gets no upgrade
// button. Id 40 equals the id of the expert's account and gets no agree button, while id 41 does.
test.each([
  ['an owner', { kind: 'users', currentUser: { id: 5 } }, { upgrade: 1, agree: 0, details: 1 }],
  ['the reviewer', { kind: 'users', currentUser: { id: 7 } }, { upgrade: 0, agree: 0, details: 1 }],
  ['another expert', { kind: 'stylers', currentUser: { id: 41 } }, { upgrade: 0, agree: 1, details: 0 }],
  [
    'the answering expert',
    { kind: 'stylers', currentUser: { id: 40 } },
    { upgrade: 0, agree: 0, details: 0 },
  ],
])('%s sees the right buttons at an answer', (_reader, more, parts) => {
  localStorage.setItem('kind', 'users');
  const item = draw(answerListItem, { answer: answer(more), question_id: 3, isLayoutTestA: true });
  expect({
    upgrade: item.find('.upgradeAnswer').length,
    agree: item.find('.e-agree-button').length,
    details: item.find('.overview__button').length,
  }).toEqual(parts);
  expect(item.find('script')).toHaveLength(0);
  expect(item.find('.markdown').text()).toContain('see a vet');
});

test('an answer by the editors is formatted after the Markdown renderer has started', () => {
  // Each call draws the item again, because HTML that is already drawn doesn't change when the
  // renderer starts.
  const text = () => {
    const item = answer({ editorial: 1, answer: 'Brush **daily**', kind: 'users' });
    return draw(answerListItem, { answer: item, question_id: 3 }).find('.markdown');
  };
  // This must run before `start`, while the asterisks are still shown as typed.
  expect(text().text()).toContain('**daily**');
  MarkdownManager.start();
  expect(text().find('strong').text()).toBe('daily');
});

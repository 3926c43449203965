import { beforeEach, expect, test } from 'vitest';
import { config } from '@/config';
import { metaData } from '@/metaData';
import { PrivatedPages, Routes } from '@/screens';
import { SeoManager } from './SeoManager';

const read = (selector: string) => document.head.querySelector(selector)?.getAttribute('content');
const robots = () => read('meta[name="robots"]');
const words = (length: number) => 'wool '.repeat(length).slice(0, length);

beforeEach(() => {
  for (const tag of document.head.querySelectorAll('title, meta, link')) tag.remove();
});

test.each([
  ['a title that just fits', 'x'.repeat(140), 'x'.repeat(140)],
  ['a longer one, cut before its last blank', words(141), `${words(134)}...`],
  ['one without blanks', 'x'.repeat(141), `${'x'.repeat(137)}...`],
  ['markup and quotes', '<b>"Cats" & dogs\' food</b>', '<b>"Cats" & dogs\' food</b>'],
  ['none', undefined, ''],
])('title: %s', (_, title, expected) => {
  SeoManager.setTitle(title);
  expect(document.title).toBe(`${expected} | Brindlo`.trim());
  expect(read('meta[property="og:title"]')).toBe(`${expected} | Brindlo`);
});

test('a description is cut at 200 characters, and stands in one tag however often it is written', () => {
  for (const [text, expected] of [
    ['Fleas & "ticks"', 'Fleas & "ticks"'],
    [words(200), words(200)],
    [words(201), `${words(194)}...`],
    [undefined, ''],
  ]) {
    SeoManager.setDescription(text);
    expect(read('meta[name="description"]')).toBe(expected);
    expect(read('meta[name="twitter:description"][property="og:description"]')).toBe(expected);
  }
  expect(document.head.querySelectorAll('meta')).toHaveLength(2);
});

test('a canonical address comes and goes', () => {
  const canonical = () => document.head.querySelector('link[rel="canonical"]')?.getAttribute('href');
  SeoManager.setCanonicalUrl('https://brindlo.test/about/');
  expect(canonical()).toBe('https://brindlo.test/about/');
  SeoManager.setCanonicalUrl('');
  expect(canonical()).toBeUndefined();
  SeoManager.setCanonicalUrl('https://brindlo.test/faqs/');
  expect(canonical()).toBe('https://brindlo.test/faqs/');
});

test('a picture’s size is written when it is known, unless another picture came first', async () => {
  const width = () => read('meta[property="og:image:width"]');
  SeoManager.setImage('https://brindlo.test/cat.jpg');
  await SeoManager.setImageMeta(Promise.reject(new Error('gone')));
  expect(width()).toBeUndefined();
  await SeoManager.setImageMeta(Promise.resolve({ width: 800, height: 600 }));
  expect(width()).toBe('800');

  const late = SeoManager.setImageMeta(Promise.resolve({ width: 20, height: 10 }));
  SeoManager.setImage('https://brindlo.test/dog.jpg');
  await late;
  expect(width()).toBeUndefined();
});

test('each page has its texts, or those of the home page, or keeps what stands until it writes its own', () => {
  SeoManager.setSeoMetaTags('tos');
  expect(document.title).toBe('Terms Of Service | Brindlo');
  SeoManager.setSeoMetaTags('breed');
  expect(document.title).toBe('Terms Of Service | Brindlo');
  SeoManager.setSeoMetaTags('settings');
  expect(document.title).toBe('Vet-Curated Pet Food, Supplies & Advice | Brindlo');
});

test('the alternative app has no texts of the home page', () => {
  const { APP } = config.constants;
  config.constants.APP = 'tessaron';
  SeoManager.setTitle('Before');
  SeoManager.setSeoMetaTags('settings');
  config.constants.APP = APP;
  expect(document.title).toBe('Before | Brindlo');
});

test('robots: public pages are listed, all others not', () => {
  for (const [page, expected] of [
    ['ask-a-vet', 'index, follow'],
    ['article', 'index, follow'],
    ['search', 'noindex, follow'],
    ['question', 'noindex, follow'],
    ['home', 'noindex, nofollow'],
    ['404', 'noindex, nofollow'],
  ]) {
    SeoManager.setRobots(page!);
    expect(robots(), page).toBe(expected);
  }
  for (const page of PrivatedPages) {
    SeoManager.setRobots(page);
    expect(robots(), page).toMatch(/^noindex/);
  }
});

test('titles fit into search results, and every row belongs to a page', () => {
  expect(Object.keys(metaData).filter((page) => !Routes.includes(page))).toEqual([]);
  expect(Object.values(metaData).filter(({ title }) => title.length > 68)).toEqual([]);
});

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
  ['a longer title, cut at a space', words(141), `${words(134)}...`],
  ['a longer title without spaces', 'x'.repeat(141), `${'x'.repeat(137)}...`],
  ['markup and quotes', '<b>"Cats" & dogs\' food</b>', '<b>"Cats" & dogs\' food</b>'],
  ['no title', undefined, ''],
])('the title tags for %s', (_, title, expected) => {
  SeoManager.setTitle(title);
  expect(document.title).toBe(`${expected} | Brindlo`.trim());
  expect(read('meta[property="og:title"]')).toBe(`${expected} | Brindlo`);
});

test('a description is cut at 200 characters, and a new one replaces the old one in its tags', () => {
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

test('the canonical address is written, removed and written again', () => {
  const canonical = () => document.head.querySelector('link[rel="canonical"]')?.getAttribute('href');
  SeoManager.setCanonicalUrl('https://brindlo.test/about/');
  expect(canonical()).toBe('https://brindlo.test/about/');
  SeoManager.setCanonicalUrl('');
  expect(canonical()).toBeUndefined();
  SeoManager.setCanonicalUrl('https://brindlo.test/faqs/');
  expect(canonical()).toBe('https://brindlo.test/faqs/');
});

test('the size of a picture is written when it is known, unless another picture has been set', async () => {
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

test('a page gets its own texts or those of the home page, or keeps the old ones until it writes its own', () => {
  SeoManager.setSeoMetaTags('tos');
  expect(document.title).toBe('Terms Of Service | Brindlo');
  SeoManager.setSeoMetaTags('breed');
  expect(document.title).toBe('Terms Of Service | Brindlo');
  SeoManager.setSeoMetaTags('settings');
  expect(document.title).toBe('Vet-Curated Pet Food, Supplies & Advice | Brindlo');
});

test('the alternative app does not use the texts of the home page', () => {
  const { APP } = config.constants;
  config.constants.APP = 'tessaron';
  SeoManager.setTitle('Before');
  SeoManager.setSeoMetaTags('settings');
  config.constants.APP = APP;
  expect(document.title).toBe('Before | Brindlo');
});

test('search engines may list public pages only', () => {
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

test('every entry of `metaData` belongs to a page, and its title fits into search results', () => {
  expect(Object.keys(metaData).filter((page) => !Routes.includes(page))).toEqual([]);
  expect(Object.values(metaData).filter(({ title }) => title.length > 68)).toEqual([]);
});

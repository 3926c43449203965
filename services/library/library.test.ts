/*
 * Checks the library's records against each other, since slugs and ids are plain strings and
 * numbers that the compiler can't match up. The tests collect references from one kind of record
 * and look for them among the slugs, ids or page addresses of another. Most of them gather the
 * offenders in a list and expect it to be empty, so a failure prints the wrong values themselves.
 * The last tests cover the pages of the educational center and the drawn pictures.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import * as samples from '../../src/views/notFound/samples.ts';
import { articles } from './articles/index.ts';
import { breeds } from './breeds/index.ts';
import { canIGive } from './canIGive.ts';
import { conditions } from './conditions/index.ts';
import { deals } from './deals.ts';
import { cardsOf, editorialPages, featuredOf } from './editorial.ts';
import { feed } from './feed.ts';
import { medications } from './medications/index.ts';
import { drawPack } from './pictures/packs.ts';
import { scenes } from './pictures/scenes.ts';
import { brands, categories, products } from './products/index.ts';
import { questions } from './questions.ts';

const slugs = (records: { slug: string }[]) => records.map(({ slug }) => slug);
const shelves = {
  articles,
  breeds,
  conditions,
  medications,
  canIGive,
  editorialPages,
  products,
  brands,
  categories,
};

test.each(Object.entries(shelves))(
  '%s: every slug is unique, and has only lowercase letters, digits and hyphens',
  (_name, records) => {
    const all = slugs(records);
    // `indexOf` finds the first place of a slug, so a repeated one is reported from its second
    // place on. The pattern also refuses a hyphen at either end and two in a row.
    expect(
      all.filter((slug, place) => all.indexOf(slug) !== place || !/^[a-z0-9]+(-[a-z0-9]+)*$/.test(slug)),
    ).toEqual([]);
  },
);

test('the ids in the shop are unique, and so are those of articles and questions', () => {
  // The set drops repeats within one product, so a variant may carry the id of its product: 10
  // with variants 10 and 11 gives 10 and 11. A clash between two products still makes the test
  // fail.
  const sold = products.flatMap(({ id, variants }) => [
    ...new Set([id, ...variants.map((variant) => variant.id)]),
  ]);
  // Articles and questions share one range of ids, so an article mustn't use the number of a
  // question. Ids from the shop are compared only among themselves.
  for (const ids of [sold, [...articles, ...questions].map(({ id }) => id)])
    expect(new Set(ids).size).toBe(ids.length);
});

describe('everything that a record refers to exists', () => {
  const asked = questions.map(({ id }) => id);
  // `includes` compares strictly, so an id written as the string '239' wouldn't match the number
  // 239.
  const check = (references: unknown[], known: unknown[]) =>
    expect(references.filter((reference) => !known.includes(reference))).toEqual([]);

  test('questions', () => {
    check(
      [...articles, ...conditions, ...medications, ...canIGive].flatMap((record) => record.questions),
      asked,
    );
    check(
      canIGive.flatMap(({ moreQuestions }) => moreQuestions?.questions ?? []),
      asked,
    );
    // The questions of a breed are grouped under keys, so the groups are flattened first.
    check(
      breeds.flatMap((breed) => Object.values(breed.questions).flat()),
      asked,
    );
  });

  test('articles', () => {
    const records = [...breeds, ...conditions, ...medications, ...canIGive];
    check(
      [...articles.flatMap(({ related }) => related), ...records.flatMap((record) => record.articles)],
      slugs(articles),
    );
  });

  test('similar records of the same kind', () => {
    check(
      breeds.flatMap(({ similar }) => similar),
      slugs(breeds),
    );
    check(
      medications.flatMap(({ similar }) => similar),
      slugs(medications),
    );
    check(
      canIGive.flatMap(({ related }) => related),
      slugs(canIGive),
    );
    // Conditions are compared within one kind of pet, so a dog's record that names a condition of
    // cats fails, although that slug exists.
    for (const petType of ['dog', 'cat']) {
      const known = slugs(conditions.filter((condition) => condition.petType === petType));
      const records = [...conditions, ...canIGive].filter((record) => record.petType === petType);
      check(
        records.flatMap((record) => ('similar' in record ? record.similar : record.conditions)),
        known,
      );
    }
  });

  test('brands and categories of the shop', () => {
    check(
      products.map(({ brand }) => brand),
      brands.map(({ name }) => name),
    );
    // A category without a parent adds nothing to the list, because `flatMap` flattens the empty
    // array away.
    check(
      [...products.map(({ category }) => category), ...categories.flatMap(({ parent }) => parent ?? [])],
      slugs(categories),
    );
  });

  test('pages behind links', () => {
    const pages = [
      '/ask-a-vet/',
      ...slugs(articles).map((slug) => `/article/${slug}/`),
      ...slugs(breeds).map((slug) => `/breed/${slug}/`),
      ...slugs(medications).map((slug) => `/pet-medication/${slug}/`),
      ...conditions.map(({ petType, slug }) => `/${petType}/condition/${slug}/`),
      ...canIGive.map(({ petType, slug }) => `/canigive/${petType}/${slug}/`),
      ...asked.map((id) => `/question/?id=${id}`),
    ];
    // Links that don't start with a slash are left out. The others must match exactly, including
    // the slash at the end.
    check(
      [...feed, ...editorialPages].map(({ link }) => link).filter((link) => link.startsWith('/')),
      pages,
    );
    // The app's own templates and texts link to some of these pages, too.
    const texts = readdirSync('src', { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.(html|json)$/.test(file))
      .map((file) => readFileSync(`src/${file}`, 'utf8'));
    // A path with a placeholder in braces doesn't match, so only addresses written out in full are
    // checked.
    const named = texts.flatMap((text) => text.match(/\/(article|breed|canigive)\/[\w/-]+\//g) ?? []);
    const offered = samples.articles.map(({ slug }) => `/article/${slug}/`);
    // Without this line the check below could pass on an empty list, for example after the folder
    // or the form of the links has changed.
    expect(named.length).toBeGreaterThan(0);
    check([...named, ...offered], pages);
  });
});

test('every page of the educational center has cards, and every article except news is on the page of a topic', () => {
  expect(editorialPages.filter((page) => !cardsOf(page).length || !featuredOf(page))).toEqual([]);
  // Only pages with a parent count as topics, so an article that appears just on a page without
  // one is still homeless.
  const filed = editorialPages.flatMap((page) => (page.parent ? cardsOf(page) : [])).map(({ url }) => url);
  const homeless = articles.filter(
    ({ category, slug }) => category !== 'News' && !filed.includes(`/article/${slug}/`),
  );
  expect(slugs(homeless)).toEqual([]);
});

test('every picture is a valid SVG', () => {
  const packs = [...products, ...categories, ...deals].flatMap(({ pack }) => (pack ? [drawPack(pack)] : []));
  for (const picture of [...Object.values(scenes).map((draw) => draw()), ...packs]) {
    // A missing value in a template leaves such words in the text, and the SVG can still be
    // well-formed, so the parser alone wouldn't notice.
    expect(picture).not.toMatch(/undefined|NaN|\[object/);
    // `DOMParser` doesn't throw on broken XML but returns a document with a `parsererror` element.
    expect(new DOMParser().parseFromString(picture, 'image/svg+xml').querySelector('parsererror')).toBeNull();
  }
});

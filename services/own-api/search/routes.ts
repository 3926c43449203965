/*
 * Answers searches and builds landing pages from entries that `entriesOf` gathers for each
 * request. A search filters with `narrow`, ranks with `finder` and cuts out a page per content
 * type; `record()` is called only for entries that are returned. Landing pages skip the ranking
 * and share `listing`, which relies on the order of `entriesOf`. The small routes at the top
 * describe the content types and breed filters.
 */
import { answer, type Call, caller, routes } from '../../http.ts';
import { characteristics, groups } from '../../library/breeds/index.ts';
import { type Entry, entriesOf } from './entries.ts';
import { finder, narrow } from './find.ts';

/** The search of the educational center, and its landing pages. */
export const open = routes();

/** The types of content. `block` is the name of their list in the search response. */
const contentTypes = [
  { id: 0, name: 'All', slug: 'all', block: '' },
  { id: 1, name: 'Articles', slug: 'articles', block: 'articles' },
  { id: 2, name: 'Breeds', slug: 'breeds', block: 'breeds' },
  { id: 3, name: 'Experts', slug: 'experts', block: 'experts' },
  { id: 4, name: 'Medications', slug: 'medications', block: 'medications' },
  { id: 5, name: 'Conditions', slug: 'conditions', block: 'pet_conditions' },
  { id: 6, name: 'Questions', slug: 'questions', block: 'questions' },
  { id: 7, name: 'Can I give my pet...?', slug: 'can-i-give', block: 'can_i_give' },
];

const defaultLimit = 10;

open.get('/api/search/contenttypes', (c) =>
  answer(
    c,
    contentTypes.map(({ block: _block, ...type }) => type),
  ),
);

open.get('/api/breeds/characteristics', (c) =>
  answer(
    c,
    Object.values(characteristics).map(({ id, name, low, high }) => ({
      id,
      name,
      low_legend: low,
      high_legend: high,
    })),
  ),
);

open.get('/api/breeds/groups', (c) =>
  answer(c, [
    { id: 0, title: 'All', slug: 'all' },
    ...Object.entries(groups).map(([slug, { id, title }]) => ({ id, title, slug })),
  ]),
);

open.get('/api/search', (c) => {
  const query = new URL(c.req.url).searchParams;
  const contents = query.getAll('contents[]');
  const wanted = wantedBy(c, query);
  const entries = entriesOf(c);
  // The finder sees all types together, so that the rarity of words and the cut-off for weak
  // matches are the same for every list. It remembers entries by identity, so the lists below must
  // come from this same `entries` object; a second call of `entriesOf` would match nothing.
  const find = finder(Object.values(entries).flat(), query.get('query') ?? '');
  const asked = contentTypes.filter(
    ({ id, block }) => block && (!contents.length || contents.includes(String(id))),
  );
  const blocks = asked.map(({ id, block }) => {
    const found = find(narrow(entries[block]!, wanted));
    // A missing, zero or unreadable number falls back to the first page and the default limit.
    const { items, ...pagination } = pageOf(
      found,
      Number(query.get(`page[${id}]`)) || 1,
      Number(query.get(`limit[${id}]`)) || defaultLimit,
    );
    return [block, { data: items, pagination }];
  });
  return answer(c, Object.fromEntries(blocks));
});

/** Returns the values of each selected filter. Every parameter that isn't listed in `ofRequest` is a filter. */
function wantedBy(c: Call, query: URLSearchParams): Record<string, string[]> {
  // A new parameter that isn't a filter must be added here. Otherwise it counts as a facet that no
  // entry has, and `narrow` empties every list.
  const ofRequest = /^(query|contents\[\]|page\[.*|limit\[.*|version|access_token|owner)$/;
  const names = [...new Set(query.keys())].filter((name) => !ofRequest.test(name));
  // `breeds[]=4&breeds[]=9` becomes `{ breeds: ['4', '9'] }`, which matches entries with either
  // value.
  const wanted = Object.fromEntries(names.map((name) => [name.replace(/\[\]$/, ''), query.getAll(name)]));
  // Only questions have the facet `owner`, so "yours" leaves the other lists empty.
  return query.get('owner') === 'yours' ? { ...wanted, owner: [String(caller(c)?.id)] } : wanted;
}

/**
 * Page 2 with a limit of 10 takes the entries at 10 to 19. A page past the end has no items but
 * still the full total.
 */
function pageOf(entries: Entry[], page: number, limit = defaultLimit) {
  const items = entries.slice((page - 1) * limit, page * limit).map((entry) => entry.record());
  return { items, page, limit, total_items: entries.length };
}

const records = (entries: Entry[]) => entries.map((entry) => entry.record());

/** Returns the content of a landing page: one featured entry, a few recommended ones, and all entries page by page. */
function listing(c: Call, entries: Entry[], featured = entries[0]) {
  // Of ten entries with the first one featured, the 8th to 10th become `must_read` and the 5th to
  // 7th `trends`. `recents` starts from the full list, so it repeats them.
  const others = entries.filter((entry) => entry !== featured);
  return {
    featured: featured?.record(),
    must_read: records(others.slice(-3)),
    trends: records(others.slice(-6, -3)),
    recents: { pagination: pageOf(entries, Number(c.req.query('page')) || 1) },
  };
}

/** Returns the content of the landing pages for breeds and "Can I give", which have no list `must_read`. */
function guide(c: Call, block: string) {
  const { must_read: _mustRead, ...rest } = listing(c, entriesOf(c)[block]!);
  return rest;
}

open.get('/api/educationalcenter/articles', (c) => answer(c, listing(c, entriesOf(c)['articles']!)));
open.get('/api/educationalcenter/breeds', (c) => answer(c, guide(c, 'breeds')));
open.get('/api/educationalcenter/canigives', (c) => answer(c, guide(c, 'can_i_give')));

open.get('/api/educationalcenter/questions', (c) => {
  const answered = narrow(entriesOf(c)['questions']!, { filter: ['answered'] });
  // If no question has such a photo, this is undefined, and the default of `listing` features the
  // first answered question.
  const withPhoto = answered.find((entry) => entry.hasEditorialPhoto);
  return answer(c, listing(c, answered, withPhoto));
});

for (const [path, petType] of [
  ['dogs', '2'],
  ['cats', '1'],
] as const) {
  open.get(`/api/educationalcenter/${path}`, (c) => {
    const entries = entriesOf(c);
    const about = (block: string) => narrow(entries[block]!, { pettypes: [petType] });
    const { featured, must_read, trends, recents } = listing(c, about('articles'));
    const answered = narrow(about('questions'), { filter: ['answered'] });
    // The experts are not narrowed by pet type: their entries lack that facet, so none would be
    // left. The page number in the request moves only `recents_articles`.
    return answer(c, {
      featured,
      must_read: { articles: must_read, questions: records(answered.slice(0, 3)) },
      trends,
      recents_breeds: { pagination: { items: records(about('breeds')) } },
      top_experts: records(entries['experts']!.slice(0, 3)),
      recents_articles: recents,
    });
  });
}

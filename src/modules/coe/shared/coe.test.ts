import { expect, test } from 'vitest';
import { type Trail, trailOf } from '@/modules/coe/shared/components/BreadcrumbsComponent';
import { CoePageModel } from './models/CoePageModel';

const training = '/educational-center/behavior-and-training/';

test.each<[string, Trail, [string, string?][]]>([
  ['a category', { categorySlug: 'behavior-and-training' }, [['Behavior & Training']]],
  [
    'a subcategory',
    { categorySlug: 'behavior-and-training', subcategorySlug: 'house-training' },
    [['Behavior & Training', training], ['House Training']],
  ],
  ['the news', { categorySlug: '', subcategorySlug: 'news' }, [['News', '/educational-center/news/']]],
  [
    'an article',
    { categorySlug: 'Behavior & Training', subcategorySlug: 'Why? Because', showSubcategoryLink: true },
    [
      ['Behavior & Training', training],
      ['Why? Because', `${training}why-because/`],
    ],
  ],
  [
    'an article in a category without a parent',
    { subcategorySlug: 'Health', showSubcategoryLink: true },
    [['Health', '/educational-center/health/']],
  ],
  [
    'a subcategory with the slug of its category',
    { categorySlug: 'health', subcategorySlug: 'health', showSubcategoryLink: true },
    [['Health', '/educational-center/health/']],
  ],
])('the breadcrumbs of %s', (_name, trail, expected) => {
  const [home, ...crumbs] = trailOf(trail);
  expect(home).toEqual({ text: 'Educational Center', href: '/educational-center/' });
  expect(crumbs).toEqual(expected.map(([text, href]) => (href ? { text, href } : { text })));
});

test('cards are grouped by category, regardless of upper and lower case, and stay in their order', () => {
  const page = new CoePageModel('home');
  const cards = ['News', 'Health', 'HEALTH', undefined, 'health'].map((category, id) => ({ id, category }));
  page.set({ featured_content: cards });
  const groups = Object.entries(page.groupByCategory()).map(([name, group]) => [name, group.length]);
  expect(groups).toEqual([
    ['news', 1],
    ['health', 3],
  ]);
});

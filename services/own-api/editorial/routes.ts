import { answer, type Call, found, routes } from '../../http.ts';
import { articles } from '../../library/articles/index.ts';
import {
  type Card,
  cardsOf,
  type EditorialPage,
  editorialPages,
  featuredOf,
} from '../../library/editorial.ts';
import { picture } from '../../uploads/index.ts';
import { scene } from '../content/records.ts';

/** The pages of the educational center: its home page, the categories and the topics. */
export const open = routes();

const featuredCount = 4;
const trendingCount = 6;

open.get('/api/pet-educational-center/pages/:slug', (c) => {
  const page = found(pageOf(c.req.param('slug')));
  const parent = pageOf(page.parent);
  const { title, link, description, excerpt } = page;
  const toCard = (card: Card) => cardRecord(c, card);
  return answer(c, {
    title,
    hero_title: featuredOf(page).title,
    hero_link: new URL(link, c.req.url).href,
    hero_image: scene(c, page.picture).file,
    partner: partnerRecord(c, page.partner ?? parent?.partner),
    category: { name: title, slug: page.slug, parent: parent && { name: parent.title, slug: parent.slug } },
    description,
    excerpt,
    trending_content: trending().map(toCard),
    ...Object.fromEntries(Object.entries(contentOf(page)).map(([list, cards]) => [list, cards.map(toCard)])),
  });
});

const pageOf = (slug?: string) => editorialPages.find((page) => page.slug === slug);

/** Returns the lists of cards on a page, by the name of the list. */
function contentOf(page: EditorialPage): Record<string, Card[]> {
  const cards = cardsOf(page);
  const parent = pageOf(page.parent);
  // The home page and most categories have only one list.
  if (!parent && !['news', 'answers'].includes(page.slug)) return { featured_content: cards };
  // The page of a topic also shows the other cards of its category. The topics of "Breeds" don't, because the page
  // about dog breeds would show cats.
  const others =
    parent && parent.slug !== 'breeds' ? cardsOf(parent).filter((card) => !cards.includes(card)) : [];
  return {
    featured_content: cards.slice(0, featuredCount),
    regular_content: [...cards.slice(featuredCount), ...others],
  };
}

/** Returns the cards of the articles with the most "helpful" votes. They come from the home page of the educational center, which has a card for every article. */
function trending(): Card[] {
  const best = [...articles].sort((one, other) => other.helpful - one.helpful).slice(0, trendingCount);
  const cards = cardsOf(found(pageOf('pet-educational-center')));
  return best.flatMap(({ slug }) => cards.find(({ url }) => url === `/article/${slug}/`) ?? []);
}

const cardRecord = (c: Call, { title, url, picture: name, category, topic, kind, excerpt }: Card) => ({
  title,
  url,
  image: name && scene(c, name).file,
  category,
  subcategory: topic,
  content_type: kind,
  excerpt,
});

/** Returns the partner of a page, with the logo from the list of sponsors. */
function partnerRecord(c: Call, partner: EditorialPage['partner']) {
  const logo = c.var.world.sponsors.find(({ name }) => name === partner?.name)?.logo;
  return partner && { ...partner, image: logo && picture(c, logo).file };
}

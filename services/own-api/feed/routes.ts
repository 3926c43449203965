import { answerPage, type Call, routes } from '../../http.ts';
import { articles } from '../../library/articles/index.ts';
import { type FeedItem, feed, feedKinds } from '../../library/feed.ts';
import { scene } from '../content/records.ts';
import { petTypes } from '../pets/reference.ts';

export const open = routes();

/** The cards that the editors chose, followed by all other articles. */
const items: FeedItem[] = [
  ...feed,
  ...articles
    .map((article): FeedItem => {
      const { id, category, title, summary, picture, slug, helpful, petTypes: about } = article;
      const link = `/article/${slug}/`;
      return {
        id,
        kind: 'article',
        section: category,
        title,
        text: summary,
        picture,
        link,
        linkText: 'Read it',
        helpful,
        petTypes: about,
      };
    })
    .filter(({ link }) => !feed.some((item) => item.link === link)),
];

open.get('/api/feed', (c) => {
  const pets = (c.req.queries('filters[pets][]') ?? []).map((id) => c.var.world.pets.find(id));
  const kinds = pets.map((pet) => petTypes.find(({ id }) => id === pet?.type)?.slug ?? '');
  const chosen = items.filter((item) => !kinds.length || kinds.some((kind) => item.petTypes.includes(kind)));
  return answerPage(
    c,
    chosen.map((item) => cardOf(c, item)),
  );
});

const cardOf = (c: Call, item: FeedItem) => ({
  id: item.id,
  content_type: { id: feedKinds[item.kind], slug: item.kind },
  title: item.title,
  description: item.text,
  section_name: item.section,
  feed_image: item.picture ? { image_path: scene(c, item.picture) } : null,
  video_url: item.video ?? null,
  cta_url: new URL(item.link, c.req.url).href,
  cta_text: item.linkText,
  cta_type: item.button ? 1 : 0,
  helpfuls: item.helpful,
});

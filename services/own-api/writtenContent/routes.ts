import { answer, found, routes } from '../../http.ts';
import { articles } from '../../library/articles/index.ts';
import { people } from '../../seeds/people.ts';
import { scene } from '../content/records.ts';

/** The articles that an expert has written, the newest first. */
export const open = routes();

open.get('/api/expert/:id/written_content', (c) => {
  const expert = found(c.var.world.accounts.find(Number(c.req.param('id'))));
  const written = articles
    .filter((article) => people[article.expert].id === expert.id)
    .sort((one, other) => one.daysAgo - other.daysAgo);
  const limit = Number(c.req.query('limit')) || 6;
  const page = Number(c.req.query('page')) || 1;
  const data = written.slice((page - 1) * limit, page * limit).map((article) => ({
    id: article.id,
    title: article.title,
    url: `/article/${article.slug}/`,
    helpful: article.helpful,
    image: scene(c, article.picture).thumbnails.normal,
    excerpt: article.summary.slice(0, 120).replace(/[\s.,;:]+\S*$/, ''),
    content_type: 'Article',
  }));
  return answer(c, data, { paginator: { total_items: written.length, page_items: data.length, page } });
});

import { DAY } from '../../clock.ts';
import { answer, type Call, field, found, refuse, routes } from '../../http.ts';
import { type Article, articles } from '../../library/articles/index.ts';
import { categoryOf } from '../../library/editorial.ts';
import { articleItems, commonQuestions, detailFields } from '../content/details.ts';
import { excerptOf, scene } from '../content/records.ts';

/** The articles of the educational center, and the readers' votes on them. */
export const open = routes();

open.get('/api/articles/slug/:slug', (c) =>
  answer(c, articleRecord(c, found(articles.find(({ slug }) => slug === c.req.param('slug'))))),
);

open.get('/api/articles/:id', (c) => answer(c, articleRecord(c, articleOf(c))));

open.post('/api/articles/:id/helpful/:mark', (c) => {
  const mark = c.req.param('mark');
  if (mark !== '0' && mark !== '1') refuse(400, 'An article is helpful, 1, or not, 0.');
  c.var.world.articleMarks.push({
    article: articleOf(c).id,
    isHelpful: mark === '1',
    message: field(c, 'message'),
  });
  return answer(c, {});
});

const articleOf = (c: Call) => found(articles.find(({ id }) => id === Number(c.req.param('id'))));

function articleRecord(c: Call, article: Article) {
  const { id, title, summary, slides = [], related, questions, asked, daysAgo } = article;
  const marks = c.var.world.articleMarks.filter((mark) => mark.article === id && mark.isHelpful);
  const image = scene(c, article.picture);
  return {
    ...detailFields(c, article, title, summary),
    id,
    title,
    // An article with slides shows its picture on the first slide. All others need it in the text.
    description: slides.length ? article.body : `![](${image.file})\n\n${article.body}`,
    image_path: image,
    created_at: c.var.world.clock.secondsAgo(daysAgo * DAY),
    category: categoryOf(article),
    slides: slides.map(({ picture, ...slide }) => ({ ...slide, image_path: scene(c, picture) })),
    helpful: article.helpful + marks.length,
    robots: 0,
    source: 0,
    qmk_product_url: '',
    is_qzzr: false,
    qzzr: '',
    questions_and_answers: asked,
    related_articles: articleItems(c, related),
    related_questions: commonQuestions(c, questions).map(({ answer: given, ...question }) => ({
      ...question,
      answer: given && { excerpt: excerptOf(given.answer), helpful: given.helpful },
    })),
  };
}

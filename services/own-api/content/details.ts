import type { Call } from '../../http.ts';
import { articles } from '../../library/articles/index.ts';
import type { Expert } from '../../library/questions.ts';
import { people } from '../../seeds/people.ts';
import { bylines } from '../questions/seeds.ts';
import { articleItem, expertItem } from './records.ts';

// Data that all content pages need, such as the pages about an article, a breed or a condition.

interface Described {
  slug: string;
  expert: Expert;
  keywords: string[];
}

/** Returns the meta tags, the expert who wrote the text, and the keywords of a content page. */
export const detailFields = (
  c: Call,
  { slug, expert, keywords }: Described,
  title: string,
  text: string,
) => ({
  slug,
  meta_title: title,
  meta_description: text,
  status: 1,
  expert: expertRecord(c, people[expert].id),
  keywords: keywords.map((keyword) => ({ keyword })),
});

/** Returns an expert with a short biography and links to social networks, as content pages show them. */
function expertRecord(c: Call, id: number) {
  const account = c.var.world.accounts.find(id);
  if (!account) return null;
  const { twitter, expert } = c.var.world.profiles.of(id);
  const { website, facebook, instagram, type } = expert;
  const { user, ...record } = expertItem(c, account);
  const { short_bio } = bylines[id]!;
  return { ...record, type, short_bio, website, facebook, instagram, user: { ...user, twitter } };
}

/** Returns the forum questions with these ids, each with its first answer. */
export const commonQuestions = (c: Call, ids: number[]) =>
  ids.flatMap((id) => {
    const asked = c.var.world.questions.find(id);
    if (!asked) return [];
    const [first] = asked.answers;
    const answer = first && {
      answer: first.answer,
      helpful: first.helpful,
      expert: expertRecord(c, first.expert),
    };
    return { id, question: asked.question, answer: answer ?? null };
  });

/** Returns the records with these slugs, in the order of the slugs. */
export const bySlug = <T extends { slug: string }>(records: T[], slugs: string[]): T[] =>
  slugs.flatMap((slug) => records.find((record) => record.slug === slug) ?? []);

export const articleItems = (c: Call, slugs: string[]) =>
  bySlug(articles, slugs).map((article) => articleItem(c, article));

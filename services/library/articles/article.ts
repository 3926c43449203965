import type { SceneName } from '../pictures/scenes.ts';
import type { Expert } from '../questions.ts';

export interface Article {
  id: number;
  slug: string;
  title: string;
  summary: string;
  /** Markdown, as the editors write it. */
  body: string;
  picture: SceneName;
  /** Where it is filed: names of a category and one of its topics. */
  category: string;
  topic: string;
  /** Number of a specialty. */
  specialty: number;
  petTypes: string[];
  keywords: string[];
  expert: Expert;
  daysAgo: number;
  helpful: number;
  /** Slugs of articles, numbers of questions. */
  related: string[];
  questions: number[];
  /** Short answers for search engines. */
  asked: { question: string; answer: string }[];
  /** Read one after another, where the article is told in steps. */
  slides?: { title: string; text: string; picture: SceneName; caption: string }[];
}

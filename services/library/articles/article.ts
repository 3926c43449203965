import type { SceneName } from '../pictures/scenes.ts';
import type { Expert } from '../questions.ts';

export interface Article {
  id: number;
  slug: string;
  title: string;
  summary: string;
  /** In Markdown. */
  body: string;
  picture: SceneName;
  /** The names of a category of the educational center and of one of its topics. */
  category: string;
  topic: string;
  /** The id of a specialty. */
  specialty: number;
  petTypes: string[];
  keywords: string[];
  expert: Expert;
  daysAgo: number;
  helpful: number;
  /** Slugs of articles. `questions` has the ids of questions. */
  related: string[];
  questions: number[];
  /** Questions with short answers, for search engines. */
  asked: { question: string; answer: string }[];
  /** The steps of the article, which readers open one by one. Most articles have none. */
  slides?: { title: string; text: string; picture: SceneName; caption: string }[];
}

import type { Members } from '../../world.ts';

/** What a reader thought of an article. */
interface ArticleMark {
  article: number;
  isHelpful: boolean;
  message: string;
}

declare module '../../world.ts' {
  interface World {
    articleMarks: ArticleMark[];
  }
}

export const members: Members = {
  articleMarks: () => [],
};

import type { Members } from '../../world.ts';

/** A reader's vote on whether an article was helpful, with an optional message. */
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

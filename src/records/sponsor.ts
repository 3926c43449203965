import type { Picture } from '@/records/picture';

/** The sponsor of a question, an article or both. */
export interface Sponsor {
  name: string;
  image?: Picture;
  disclaimer?: string;
  show_disclaimer?: boolean;
  disclaimer_footer?: string;
  show_disclaimer_footer?: boolean;
  question?: { id: number };
  article?: { id: number };
}

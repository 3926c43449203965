import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';

export interface ContentCategory {
  name: string;
  url: string;
  /** The subcategories. Those without a page are left out. */
  children: { name: string; url: string }[];
}

/** The categories of the educational center, for the menu in the header. */
export class MegaNavCOEItemCollection extends ApiCollection {
  override lifetime = 5 * MINUTE;

  override url = (): string => api`/api/categories.json`;

  list(): ContentCategory[] {
    return this.map(({ attributes: { name, url, children } }) => ({
      name,
      url,
      children: (children ?? []).filter((child: { url?: string }) => child.url),
    }));
  }
}

import _ from 'underscore';
import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel, type Attributes } from '@/lib/framework';

/** A card on a page of the educational center. It links to an article or to other content. */
export interface CoeContentItem {
  title: string;
  url: string;
  image?: string | null;
  category?: string;
  subcategory?: string;
  content_type?: string;
  excerpt?: string;
}

/** The content of one page of the educational center: of its home page, a category or a subcategory. */
export class CoePageModel extends ApiModel {
  override lifetime = 30 * MINUTE;

  /** `categorySlug` is the slug of the page, even if the page isn't a category. */
  constructor(readonly categorySlug: string) {
    super();
  }

  override url = () => api`/api/pet-educational-center/pages/${this.categorySlug}.json`;

  override defaults(): Attributes {
    const lists = { trending_content: [], featured_content: [], regular_content: [] };
    return { ...super.defaults(), hero_link: '', partner: null, ...lists };
  }

  groupByCategory = () => this.groupBy('category');
  groupBySubcategory = () => this.groupBy('subcategory');
  isAnswersPage = () => this.categorySlug === 'answers';

  /**
   * Groups the featured cards by this field, in lower case. The groups are in the order of their first cards. Cards
   * without the field are left out.
   */
  private groupBy(field: 'category' | 'subcategory'): Record<string, CoeContentItem[]> {
    const cards: CoeContentItem[] = this.get('featured_content');
    return _.groupBy(
      cards.filter((card) => card[field]),
      (card) => card[field]!.toLowerCase(),
    );
  }
}

import _ from 'underscore';
import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiModel, type Attributes } from '@/lib/framework';

/** Something to read, as the editors present it. */
export interface CoeContentItem {
  title: string;
  url: string;
  image?: string | null;
  category?: string;
  subcategory?: string;
  content_type?: string;
  excerpt?: string;
}

/** What the editors put on one page of the educational centre. */
export class CoePageModel extends ApiModel {
  override lifetime = 30 * MINUTE;

  /** `categorySlug` names the page, whatever its kind. */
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

  /** In the order in which the names first appear, whatever their case. A card without a name has no place. */
  private groupBy(field: 'category' | 'subcategory'): Record<string, CoeContentItem[]> {
    const cards: CoeContentItem[] = this.get('featured_content');
    return _.groupBy(
      cards.filter((card) => card[field]),
      (card) => card[field]!.toLowerCase(),
    );
  }
}

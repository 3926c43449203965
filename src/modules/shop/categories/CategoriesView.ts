import { Collection, Model } from '@/lib/framework';
import { type PageParams, PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { CategoriesCollection } from '@/shared/collections/CategoriesCollection';
import { SeoManager } from '@/util/SeoManager';
import { CategoryItemComponent } from '../shared/components/categoryItemComponent/CategoryItemComponent';
import { NoResultsComponent } from '../shared/components/noResultsComponent/NoResultsComponent';
import { TileStrip } from '../shared/components/tileStrip/TileStrip';
import page from './categories.html?template';

/** The page with the shop's categories for one pet type, such as "Dog". */
export class CategoriesView extends PageView {
  private readonly categories: CategoriesCollection;
  private readonly petType?: string;

  constructor({ id, url_slug }: PageParams) {
    super();
    this.categories = new CategoriesCollection({ parentId: id });
    if (url_slug) this.petType = String(url_slug);
  }

  override async load(): Promise<void> {
    const request = this.categories.fetch({ cache: true });
    if (!(await this.hasLoaded(request))) return;
    this.describe();
    this.$content.html(page({ title: this.petType ?? 'Shop' }));
    this.renderStrips();
    if (!this.categories.length)
      this.own(new NoResultsComponent({ el: this.$('.shopCategories__nothing')[0] })).render();
    this.announce();
  }

  private describe(): void {
    const { petType } = this;
    SeoManager.setTitle(
      petType
        ? t('shop.categories.petType.seo.title', { petType })
        : t('shop.categories.petType.seo.title-no-petType'),
    );
    SeoManager.setDescription(
      petType
        ? t('shop.categories.petType.seo.description', { petType })
        : t('shop.categories.petType.seo.description-no-petType'),
    );
  }

  /**
   * Shows each category that has subcategories as a separate row, and all other categories together in the last row.
   */
  private renderStrips(): void {
    const filled = this.categories.filter((category) => category.get('has_products') === true);
    const single = filled.filter((category) => !category.has('children'));
    for (const category of filled.filter((one) => !single.includes(one)))
      this.addStrip(
        category.get('name'),
        category.get('children').map((child: object) => new Model(child)),
      );
    if (single.length) this.addStrip('Others Categories', single);
  }

  private addStrip(title: string, categories: Model[]): void {
    const collection = new Collection(categories);
    const strip = this.own(new TileStrip({ title, collection, itemView: CategoryItemComponent }));
    this.$('.shopCategories__strips').append(strip.render().el);
  }
}

import { MINUTE } from '@/lib/durations';
import { PageView } from '@/lib/PageView';
import { BrandCollection } from '../shared/collections/BrandCollection';
import { BrandItemComponent, brandAddress } from '../shared/components/brandItemComponent/BrandItemComponent';
import { TileStrip } from '../shared/components/tileStrip/TileStrip';
import page from './brands.html?template';
import './brands.scss';

const options = { cache: true, expires: 5 * MINUTE };

/** The page with all brands of the shop, grouped by first letter. The featured brands are shown above them. */
export class BrandsView extends PageView {
  override async load(): Promise<void> {
    const featured = new BrandCollection({ on_homepage: true });
    const brands = new BrandCollection({ limit: -1 });
    // The page is shown without the featured brands when they can't be loaded.
    const extras = featured.fetch(options).then(null, () => {});
    if (!(await this.hasLoaded(brands.fetch(options), extras))) return;
    this.$content.html(page({ groups: brands.groupByInitials(), brandAddress }));
    if (featured.length) this.renderFeatured(featured);
    this.announce();
  }

  private renderFeatured(collection: BrandCollection): void {
    const strip = new TileStrip({ title: 'Featured Brands', collection, itemView: BrandItemComponent });
    this.$('.shopBrands__featured').append(this.own(strip).render().el);
  }
}

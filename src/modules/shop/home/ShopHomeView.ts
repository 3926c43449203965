import type { Collection, ItemView } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { CategoriesCollection } from '@/shared/collections/CategoriesCollection';
import { ProductsCollection } from '@/shared/collections/ProductsCollection';
import { ProductItemComponent } from '@/shared/components/productItemComponent/ProductItemComponent';
import { TokenManager } from '@/tokenmanager';
import { BrandCollection } from '../shared/collections/BrandCollection';
import { BrandItemComponent } from '../shared/components/brandItemComponent/BrandItemComponent';
import { CategoryItemComponent } from '../shared/components/categoryItemComponent/CategoryItemComponent';
import { TileStrip } from '../shared/components/tileStrip/TileStrip';
import { HeroCarousel } from './HeroCarousel';
import home from './shopHome.html?template';
import './shopHome.scss';

const ignoreFailure = () => {};

/** The home page of the shop. It shows the pet types and brands first, and then popular categories and products. */
export class ShopHomeView extends PageView {
  private readonly isGuest = !TokenManager.tokenExists();

  override async load(): Promise<void> {
    this.$el.addClass(this.isGuest ? 'guestLandingPage' : 'userLandingPage');
    const categories = new CategoriesCollection();
    const brands = new BrandCollection({ on_homepage: true });
    const requests = [categories, brands].map((list) => list.fetch({ cache: true }));
    if (!(await this.hasLoaded(...requests))) return;

    this.$content.html(home({ isGuest: this.isGuest }));
    if (!this.isGuest) this.own(new HeroCarousel({ el: this.$('.shopHome__hero') })).render();
    this.addStrip('shop.home.sections.pet.title', categories.getPetCategories(), CategoryItemComponent, true);
    this.addStrip('shop.home.sections.brand.title', brands, BrandItemComponent);
    this.announce();
    // These rows are further down on the page, so the page is shown before they are loaded. A row that can't be loaded
    // is left out.
    const popular = new CategoriesCollection({ on_homepage: true });
    await this.when(popular.fetch({ cache: true })).catch(ignoreFailure);
    this.addStrip('shop.home.sections.categories.1', popular, CategoryItemComponent);
    const products = new ProductsCollection({ on_homepage: true });
    await this.when(products.fetch()).catch(ignoreFailure);
    this.addStrip('shop.home.sections.categories.2', products, ProductItemComponent);
  }

  private addStrip(title: string, collection: Collection, itemView: ItemView, isPetCategory = false): void {
    if (!collection.length) return;
    const strip = this.own(new TileStrip({ title: t(title), collection, itemView, isPetCategory }));
    this.$('.shopHome__strips').append(strip.render().el);
  }
}

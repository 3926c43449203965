import { Collection, Model } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import askAVet from '@/modules/ask-a-vet/home/data/homeContent.json';
import home from '@/modules/marketingHome/home.json';
import { CategoryItemComponent } from '@/modules/shop/shared/components/categoryItemComponent/CategoryItemComponent';
import { TileStrip } from '@/modules/shop/shared/components/tileStrip/TileStrip';
import { CategoriesCollection } from '@/shared/collections/CategoriesCollection';
import { ProductsCollection } from '@/shared/collections/ProductsCollection';
import { ProductItemComponent } from '@/shared/components/productItemComponent/ProductItemComponent';
import { ListSectionComponent } from './components/ListSectionComponent';
import page from './landingPageTemplate.html?template';
import { VetCard } from './VetCard';
import './landingPage.scss';

/** The page that welcomes customers of Quillmark, a shop that is becoming a part of Brindlo. */
export class LandingPage extends PageView {
  override preinitialize(): void {
    this.className = 'qmkLanding';
    this.template = page;
  }

  override load(): void {
    this.fill();
    const rows = [
      new ListSectionComponent({
        title: 'shop.home.sections.pet.title',
        collection: new CategoriesCollection(),
        itemView: CategoryItemComponent,
        isPetCategory: true,
      }),
      new ListSectionComponent({
        title: 'qmk.landing.sections.category.title',
        collection: new CategoriesCollection({ on_homepage: 1 }),
        itemView: CategoryItemComponent,
      }),
      new ListSectionComponent({
        title: 'qmk.landing.sections.product.title',
        collection: new ProductsCollection({ on_homepage: 1 }),
        itemView: ProductItemComponent,
        isProduct: true,
      }),
    ];
    this.$('.qmkLanding__rows').append(rows.map((row) => this.own(row).render().el));
    for (const row of rows) row.load();
    this.renderVets();
  }

  private renderVets(): void {
    const collection = new Collection([...askAVet.experts, home.expert].map((vet) => new Model(vet)));
    const strip = new TileStrip({ title: 'Meet Our Vets', collection, itemView: VetCard });
    this.$('.qmkLanding__vets').append(this.own(strip).render().el);
    // The cards have no links that could get the focus, so the list itself gets it: then the arrow keys scroll it.
    strip.$('ul').attr({ tabindex: 0, 'aria-label': 'Our vets' });
  }
}

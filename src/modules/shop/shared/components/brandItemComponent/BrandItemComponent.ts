import { type Model, View } from '@/lib/framework';
import brand from './brandItem.html?template';
import '../tile.scss';

/** Returns the address of the page with the products of a brand. */
export const brandAddress = ({ url_slug, id }: { url_slug?: string; id?: unknown }): string =>
  `/shop/catalog/brands/${encodeURIComponent(url_slug ?? '')}/${encodeURIComponent(String(id))}/`;

/** The tile of a brand. */
export class BrandItemComponent extends View<Model> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.template = brand;
  }

  override render(): this {
    const data = this.model.for_template();
    return super.render({
      ...data,
      picture: data['image'] || PLACEHOLDER_IMAGE,
      address: brandAddress(data),
    });
  }
}

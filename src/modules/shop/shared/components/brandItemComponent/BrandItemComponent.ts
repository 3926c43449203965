import { type Model, View } from '@/lib/framework';
import brand from './brandItem.html?template';
import '../tile.scss';

/** The address of a brand's products. */
export const brandAddress = ({ url_slug, id }: { url_slug?: string; id?: unknown }): string =>
  `/shop/catalog/brands/${encodeURIComponent(url_slug ?? '')}/${encodeURIComponent(String(id))}/`;

/** A brand in a list. */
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

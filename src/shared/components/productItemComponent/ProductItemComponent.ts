import { View } from '@/lib/framework';
import { escapeCharacters, toFixed } from '@/lib/utilities';
import type { Product } from '@/models/product';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import product from './productItem.html?template';
import './productItem.scss';

/** The tile of a product in a list. */
export class ProductItemComponent extends View<Product> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'product card card--link';
    this.events = {
      'click a': () => AnalyticsManager.trackEventProductClicked({ ...this.model.attributes }),
    };
  }

  override render(): this {
    const data = this.model.for_template();
    const { thumbnail_image, images, member_price, guest_price, rating } = data;
    const picture = thumbnail_image || images?.[0]?.url_thumbnail;
    this.$el.html(
      product({
        ...data,
        picture: picture ? `${picture}?$QV_PLP_Thumbnail$` : PLACEHOLDER_IMAGE,
        address: `/shop/product/${encodeURIComponent(data['slug'])}/${data['getChildId']()}/`,
        nameParts: splitBrand(data['name'] ?? '', data['brand_name'] ?? ''),
        price: dollars(member_price),
        formerPrice: Number(member_price) < Number(guest_price) && dollars(guest_price),
        // Some products have a `rating` that isn't a number. They get no stars.
        stars: typeof rating === 'number' ? rating : 0,
      }),
    );
    return this;
  }
}

const dollars = (price: unknown): string => `$ ${Number(price) ? toFixed(price) : '-'}`;

/**
 * Splits a product's name into the text before the brand, the brand, and the text after it. The brand gets the spelling
 * of `brand`. If the name doesn't contain the brand, the first part is the whole name.
 */
function splitBrand(name: string, brand: string): [string, string, string] {
  const found = brand && new RegExp(escapeCharacters(brand), 'i').exec(name);
  if (!found) return [name, '', ''];
  return [name.slice(0, found.index), brand, name.slice(found.index + found[0].length)];
}

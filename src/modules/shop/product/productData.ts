import type { Attributes } from '@/lib/framework';
import { toFixed } from '@/lib/utilities';
import type { Product } from '@/models/product';

interface Trait {
  code: string;
  label: string;
  value: string;
}

const priceOf = (amount: number): string => `$ ${amount ? toFixed(amount) : '-'}`;

const capitalized = (text: string): string => text.replace(/(?<!\S)\S/g, (letter) => letter.toUpperCase());

/** Returns the data for the templates of the product page. `clean` removes dangerous HTML from the shop's texts. */
export function productData(product: Product, clean: (markup: string) => string): Attributes {
  const record = product.for_template();
  const [price, former] = [Number(record['member_price']), Number(record['guest_price'])];
  const isCheaper = price > 0 && price < former;
  const traits = ((record['traits'] ?? []) as Trait[]).map((trait) => ({
    isPoint: trait.code.includes('HBY_OMNI_PRODUCT_DESCRIPTION'),
    label: capitalized(trait.label),
    value: capitalized(trait.value),
  }));
  const paragraphs = (record['long_description'] ?? '').split(/\r\n|\r|\n/);
  return {
    ...record,
    price: priceOf(price),
    formerPrice: isCheaper && priceOf(former),
    // Calculates in whole cents. With fractions of dollars, a rounding error can turn 10% into 9%.
    saving:
      isCheaper && toFixed(Math.floor((Math.round((former - price) * 100) * 100) / Math.round(former * 100))),
    isPrescribed: record['is_rx_food'] || record['is_rx_pharma'],
    isInStores: record['status'] === 'In-Store',
    crumbs: [
      { text: 'Shop', href: '/shop/' },
      ...(record['category_breadcrumbs']?.[0] ?? []).map(({ id, slug, name }: Attributes) => ({
        text: name,
        href: `/shop/catalog/${encodeURIComponent(slug)}/${encodeURIComponent(id)}/`,
      })),
    ],
    description: clean(paragraphs.map((text: string) => `<p>${text}</p>`).join('')),
    points: traits.filter(({ isPoint }) => isPoint),
    details: traits.filter(({ isPoint }) => !isPoint),
    questions: clean(record['pharmainfo']?.html ?? ''),
  };
}

export interface ShopProduct {
  url: string;
  src: string;
  title: string;
  price: string;
}

const campaign = 'utm_source=brindlo&utm_medium=article&utm_campaign=related-products';

/**
 * Returns a product. Its picture is named after its slug, and `node --import tsx tools/productPictures.ts` draws it.
 */
const product = (slug: string, title: string, price: string): ShopProduct => ({
  url: `https://www.hollenby.example/shop/product/${slug}/?${campaign}`,
  src: `images/products/${slug}.svg`,
  title,
  price: `$${price}`,
});

const fishOil = product('fernhill-fish-oil', 'Fernhill Fish Oil, 8 fl oz', '18.49');
const jointMat = product('cloverline-joint-mat', 'Cloverline Joint Mat, Medium', '64.99');
const toothSet = product('moss-muddle-tooth-set', 'Moss & Muddle Tooth Set', '10.99');
const undercoatComb = product('moss-muddle-undercoat-comb', 'Moss & Muddle Undercoat Comb', '17.99');
const shampoo = product('moss-muddle-oat-shampoo', 'Moss & Muddle Oat Shampoo, 16 fl oz', '12.49');
const stuffAndLick = product('waggonmill-stuff-and-lick', 'Waggonmill Stuff & Lick, Small', '11.49');
const bites = product('fernhill-training-bites', 'Fernhill Training Bites, 6 oz', '7.49');
const longLine = product('waggonmill-long-line', 'Waggonmill Long Line, 16 ft', '18.99');
const litter = product('9-meadows-fine-litter', '9 Meadows Fine Litter, 13 lb', '16.99');
const carrier = product('cloverline-two-door-carrier', 'Cloverline Two-Door Carrier', '44.99');
const lickSticks = product('harrowby-lick-sticks', 'Harrowby Lick Sticks, 20 sticks', '11.99');
const featherWand = product('tidewhisker-feather-wand', 'Tidewhisker Feather Wand', '6.99');
const cloudBed = product('cloverline-cloud-bed', 'Cloverline Cloud Bed, Small', '39.99');
const chickenAndOats = product('fernhill-chicken-oats', 'Fernhill Chicken & Oats, 15 lb', '44.99');
const salmonAndOats = product('tidewhisker-salmon-oats', 'Tidewhisker Salmon & Oats, 7 lb', '32.99');
const lightFood = product('fernhill-light-turkey-barley', 'Fernhill Light Turkey & Barley, 15 lb', '45.99');
const hay = product('9-meadows-mountain-hay', '9 Meadows Mountain Hay, 2 lb', '9.99');

/** The products that are shown below articles, by the category of the article. */
export const productsByCategory: Record<string, ShopProduct[]> = {
  Health: [fishOil, jointMat, toothSet, lickSticks],
  'Behavior & Training': [bites, stuffAndLick, longLine, litter],
  Nutrition: [chickenAndOats, salmonAndOats, lightFood, hay],
  Care: [shampoo, undercoatComb, cloudBed, carrier],
  'Treatments & Prevention': [undercoatComb, lickSticks, shampoo, toothSet],
  Breeds: [cloudBed, featherWand, longLine, undercoatComb],
};

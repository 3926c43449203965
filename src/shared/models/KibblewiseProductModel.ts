import { config } from '@/config';
import { segment } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { ProductModel, type Variant } from './ProductModel';

/** A food, as the food tool's service tells of it. */
export interface Food extends Attributes {
  sku: string;
  id: number;
  slug: string;
  name: string;
  brand: string;
  thumbnail_image: string;
  /** How well it suits the pet, of 100. */
  score: number;
  guest_price?: number;
  /** Of the bag. */
  weight?: number;
  weight_uom?: 'LB' | 'LBS' | 'OZ';
  calorie_per_cup?: number;
  gluten: boolean;
  grain: boolean;
  variants: Variant[] | { values: Variant[] };
}

// What counts where the service doesn't say.
const usual = { caloriesPerCup: 350, bagPounds: 22, price: 29.99 };
const poundsPerCup = 0.5;
const ouncesPerPound = 16;

/** Halves go up. */
const rounded = (value: number, digits: number): string =>
  (Math.round(value * 10 ** digits) / 10 ** digits).toFixed(digits);

/** A food with what it means for the pet whose weight was worked out last: how much a day, and for how much. */
export class KibblewiseProductModel extends ProductModel<Food> {
  private calories?: number = JSON.parse(sessionStorage.getItem('petHealthyInfo') ?? '{}')
    .recommended_kcals_per_day_range?.high;

  override url = (): string => `${config.urls.kibblewiseBase}/products/${segment(this.get('sku'))}`;

  getCupsPerDay(): string {
    return this.calories
      ? rounded(this.calories / (this.get('calorie_per_cup') || usual.caloriesPerCup), 1)
      : '';
  }

  getDaysPerBag(): string {
    const { weight, weight_uom } = this.attributes;
    const pounds =
      weight && weight_uom ? Number(weight) / (weight_uom === 'OZ' ? ouncesPerPound : 1) : usual.bagPounds;
    return this.calories ? rounded(pounds / (Number(this.getCupsPerDay()) * poundsPerCup), 1) : '';
  }

  getPricePerDay(): string {
    const price = this.get('guest_price') || usual.price;
    return this.calories ? rounded(price / Number(this.getDaysPerBag()), 2) : '';
  }

  /** The number by which the shop sells it. */
  override getChildId(): number | string {
    return this.isParent() ? super.getChildId() : this.get('sku')!;
  }

  /** What the shop's page of a product shows when people come from the food tool. */
  toPdpJSON() {
    return {
      sku: this.getChildId(),
      score: this.get('score'),
      ...this.feeding(),
      hasGluten: this.get('gluten'),
      hasGrain: this.get('grain'),
    };
  }

  override toJSON() {
    return { ...structuredClone(this.attributes), ...this.feeding() };
  }

  private feeding() {
    return {
      cupsPerDay: this.getCupsPerDay(),
      daysPerBag: this.getDaysPerBag(),
      pricePerDay: this.getPricePerDay(),
    };
  }
}

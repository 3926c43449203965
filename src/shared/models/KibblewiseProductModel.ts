import { config } from '@/config';
import { segment } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { ProductModel, type Variant } from './ProductModel';

/** A food as Kibblewise, the service of the food tool, returns it. */
export interface Food extends Attributes {
  sku: string;
  id: number;
  slug: string;
  name: string;
  brand: string;
  thumbnail_image: string;
  /** How well the food suits the pet, from 0 to 100. */
  score: number;
  guest_price?: number;
  /** The weight of the bag, in the unit `weight_uom`. */
  weight?: number;
  weight_uom?: 'LB' | 'LBS' | 'OZ';
  calorie_per_cup?: number;
  gluten: boolean;
  grain: boolean;
  variants: Variant[] | { values: Variant[] };
}

/** The values that are used when the record of a food doesn't contain them. The price is in dollars. */
const typical = { caloriesPerCup: 350, bagPounds: 22, price: 29.99 };
const poundsPerCup = 0.5;
const ouncesPerPound = 16;

/** Formats a number with this many decimals. Halves are rounded up. */
const rounded = (value: number, digits: number): string =>
  (Math.round(value * 10 ** digits) / 10 ** digits).toFixed(digits);

/**
 * A food with the daily amount and the daily price for a pet. They depend on the latest healthy-weight calculation in
 * the food tool, and are empty without one.
 */
export class KibblewiseProductModel extends ProductModel<Food> {
  private calories?: number = JSON.parse(sessionStorage.getItem('petHealthyInfo') ?? '{}')
    .recommended_kcals_per_day_range?.high;

  override url = (): string => `${config.urls.kibblewiseBase}/products/${segment(this.get('sku'))}`;

  getCupsPerDay(): string {
    return this.calories
      ? rounded(this.calories / (this.get('calorie_per_cup') || typical.caloriesPerCup), 1)
      : '';
  }

  getDaysPerBag(): string {
    const { weight, weight_uom } = this.attributes;
    const pounds =
      weight && weight_uom ? Number(weight) / (weight_uom === 'OZ' ? ouncesPerPound : 1) : typical.bagPounds;
    return this.calories ? rounded(pounds / (Number(this.getCupsPerDay()) * poundsPerCup), 1) : '';
  }

  getPricePerDay(): string {
    const price = this.get('guest_price') || typical.price;
    return this.calories ? rounded(price / Number(this.getDaysPerBag()), 2) : '';
  }

  /** Returns the id that this food has in the shop. */
  override getChildId(): number | string {
    return this.isParent() ? super.getChildId() : this.get('sku')!;
  }

  /** Returns the data for the shop's product page, which uses it when customers come from the food tool. */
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

import { type Attributes, Model } from '@/lib/framework';
import { t } from '@/lib/phrases';

const key = 'healthyWeightCalculatorPet';
const maxWeight = 350;

const wholeNumber = (text: unknown): number => Number.parseInt(String(text), 10);

/**
 * The pet in the healthy-weight calculator. The browser tab stores it, so that all pages of the calculator can use it.
 */
export class HealthyWeightCalculatorPet extends Model {
  constructor(fields: Attributes = JSON.parse(sessionStorage.getItem(key) ?? '{}')) {
    super(fields);
  }

  get typeWord(): 'cat' | 'dog' {
    return this.get('pet_type') === 1 ? 'cat' : 'dog';
  }

  /** Returns the error messages for the form, by field. The value "-1" means that nothing is selected in a list. */
  override validate(fields: Attributes): { errors: Record<string, string> } | undefined {
    const { pet_name, weight, pet_type, activity_level } = fields;
    const pounds = wholeNumber(weight);
    const isPossible = pounds >= 1 && pounds <= maxWeight;
    const wrong = {
      pet_name: !pet_name && 'pet_name',
      weight: weight ? !isPossible && 'invalidWeight' : 'weight',
      pet_type: pet_type === '-1' && 'pet_type',
      activity_level: activity_level === '-1' && 'activity_level',
    };
    const errors = Object.entries(wrong)
      .filter(([, error]) => error)
      .map(([name, error]) => [name, t(`healthyWeightCalculatorHome.error.${error}`)]);
    return errors.length ? { errors: Object.fromEntries(errors) } : undefined;
  }

  /** Stores the values of the form as numbers. Leaves out `neutered` if the owner hasn't answered or isn't sure. */
  store({ pet_name, ...choices }: Attributes): void {
    const numbers = Object.entries(choices).map(([name, text]) => [name, wholeNumber(text)] as const);
    const known = numbers.filter(([name, value]) => name !== 'neutered' || value >= 0);
    sessionStorage.setItem(key, JSON.stringify({ pet_name, ...Object.fromEntries(known) }));
  }

  override destroy(): false {
    sessionStorage.removeItem(key);
    return false;
  }
}

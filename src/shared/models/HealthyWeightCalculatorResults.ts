import { api, send } from '@/lib/api';
import { Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';

/** In the order in which the service takes them. */
export interface CalculationInputs {
  pet_name?: string;
  /** 2 for a dog, 1 for a cat. */
  pet_type: number | string;
  weight: number | string;
  /** 1 or 0; undefined when the owner doesn't say. */
  neutered: number | string | undefined;
  activity_level: number | string;
  /** The ids of the answers about ribs, waist and belly. */
  answer_one: number | string;
  answer_two: number | string;
  answer_three: number | string;
}

interface Calculation {
  /** The verdict in a word ("underweight", "ideal", "overweight"), and the score from 1 to 9; 5 is ideal. */
  assessment: { assessment: string; body_condition_score: number };
  /** How far the weight is from the ideal one: below 0 the pet is too heavy, above 0 too thin. */
  weight_percentage: number;
  recommended_kcals_per_day_range: { low: number; high: number };
  recommended_kcals_per_day_description: string;
  /** In pounds, with one decimal. */
  new_weight_range: { lowWeight: string; highWeight: string };
  log_id: number | string;
}

/** What the service works out about a pet's weight. */
export class HealthyWeightCalculatorResults extends Model<Calculation> {
  /** Resolves with the answer as it is shown. */
  async calculate(inputs: CalculationInputs): Promise<{ data: Calculation }> {
    const fields = { ...inputs, neutered: inputs.neutered ?? '' };
    const request = send<{ data: Calculation }>(api`/api/healthyweighttool/calculate.json`, fields);
    const answer = await request;
    this.set(toShow(answer.data));
    return { ...answer, data: this.toJSON() };
  }

  markAsHelpful(): void {
    this.vote(1);
  }

  markAsUnhelpful(reason: string): void {
    this.vote(0, reason);
  }

  private vote(mark: 0 | 1, message = ''): void {
    const address = api`/api/healthyweighttool/${this.get('log_id')}/helpful/${mark}.json`;
    // The app has told what it could; the owner has been thanked already.
    whileLoading(send(address, { message }, { quiet: !message })).catch(() => {});
  }
}

function toShow(data: Calculation): Calculation {
  const { low, high } = data.recommended_kcals_per_day_range;
  const { lowWeight, highWeight } = data.new_weight_range;
  return {
    ...data,
    weight_percentage: Math.trunc(data.weight_percentage) || 0,
    recommended_kcals_per_day_range: { low: Math.trunc(low), high: Math.trunc(high) },
    new_weight_range: { lowWeight: oneDecimal(lowWeight), highWeight: oneDecimal(highWeight) },
  };
}

/** Halves go up: 47.25 is 47.3. */
const oneDecimal = (pounds: number | string): string => (Math.round(Number(pounds) * 10) / 10).toFixed(1);

import { api, send } from '@/lib/api';
import { Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';

/** The data for a calculation, in the order in which the request sends it. */
export interface CalculationInputs {
  pet_name?: string;
  /** 2 for a dog, 1 for a cat. */
  pet_type: number | string;
  weight: number | string;
  /** 1 for a neutered pet, 0 for others. Undefined if the owner hasn't answered. */
  neutered: number | string | undefined;
  activity_level: number | string;
  /** The ids of the answers about ribs, waist and belly. */
  answer_one: number | string;
  answer_two: number | string;
  answer_three: number | string;
}

interface Calculation {
  /** `assessment` is "underweight", "ideal" or "overweight". The score is a number from 1 to 9, and 5 is ideal. */
  assessment: { assessment: string; body_condition_score: number };
  /** The difference to the ideal weight, in percent: negative for a pet that is too heavy, positive for a thin one. */
  weight_percentage: number;
  recommended_kcals_per_day_range: { low: number; high: number };
  recommended_kcals_per_day_description: string;
  /** The range of the ideal weight, in pounds. */
  new_weight_range: { lowWeight: string; highWeight: string };
  log_id: number | string;
}

/** The result of a healthy-weight calculation, which Brindlo's own API makes. */
export class HealthyWeightCalculatorResults extends Model<Calculation> {
  /** Requests a calculation, and returns the response with its numbers rounded for display. */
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
    // A failure needs no handling: the app itself shows an error when the owner's text is lost, and a lost vote is
    // harmless.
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

/** Formats a weight with one decimal. Halves are rounded up: 47.25 becomes "47.3". */
const oneDecimal = (pounds: number | string): string => (Math.round(Number(pounds) * 10) / 10).toFixed(1);

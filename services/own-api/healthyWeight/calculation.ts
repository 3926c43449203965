export interface Inputs {
  isCat: boolean;
  /** In pounds. */
  weight: number;
  neutered: boolean;
  /** 0 low, 1 normal, 2 high. */
  activity: number;
  /** The answers to the three questions about the body: -1 thin, 0 ideal, 1 heavy. */
  signs: number[];
}

const poundsPerKilogram = 2.2046;
const leanPart = 0.1;

/**
 * Returns the body condition score (from 1 to 9), the ideal weight, and the calories per day. Each point above or below
 * 5 stands for a tenth of the ideal weight. The calories are calculated for the ideal weight, so that a heavy pet slowly
 * reaches it.
 */
export function calculate({ isCat, weight, neutered, activity, signs }: Inputs) {
  const leaning = signs.reduce((sum, sign) => sum + sign, 0);
  const points = Math.sign(leaning) * Math.round(Math.abs(leaning) * (4 / 3));
  const ideal = weight / (1 + points * leanPart);
  const resting = 70 * (ideal / poundsPerKilogram) ** 0.75;
  const daily = resting * needOf(isCat, neutered) * [0.9, 1, 1.2][activity]! * (points > 0 ? 0.8 : 1);
  return {
    assessment: {
      assessment: ['underweight', 'ideal', 'overweight'][Math.sign(points) + 1]!,
      body_condition_score: 5 + points,
    },
    weight_percentage: points ? -points * leanPart * 100 : 0,
    recommended_kcals_per_day_range: { low: Math.round(daily * 0.95), high: Math.round(daily * 1.05) },
    recommended_kcals_per_day_description: [
      'to gain weight slowly',
      'to stay that way',
      'to lose weight slowly',
    ][Math.sign(points) + 1]!,
    new_weight_range: { lowWeight: ideal * 0.97, highWeight: ideal * 1.03 },
  };
}

const needOf = (isCat: boolean, neutered: boolean): number =>
  isCat ? (neutered ? 1.2 : 1.4) : neutered ? 1.6 : 1.8;

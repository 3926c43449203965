export interface TestResult {
  test_name: string;
  /** The normal range in the laboratory's words. */
  reference_range: string;
  result: string | number;
  unit_of_measure: string;
  /** "H" high, "L" low, "P" positive. */
  indicator: string;
  reference_low: string;
  reference_high: string;
  comments: string;
}

const alerts: Record<string, string> = {
  H: 'alert__highValue',
  L: 'alert__lowValue',
  P: 'alert__positiveValue',
};

/** What the table says about a result beside its own texts. */
export function resultRow({ indicator, result, reference_low, reference_high }: TestResult) {
  return {
    alert: alerts[indicator] ?? '',
    hasChart: [reference_low, reference_high].every((bound) => (bound ?? '') !== ''),
    position: positionInRange(result, reference_low, reference_high),
  };
}

/** Where a value lies between its bounds, in percent; 0 for one outside them and for what is no number. */
function positionInRange(...texts: [value: string | number, low: string, high: string]): number {
  const [value, low, high] = texts.map((text) => Number.parseFloat(String(text))) as [number, number, number];
  if (!(low <= value && value <= high && low < high)) return 0;
  return Math.round(((value - low) / (high - low)) * 10000) / 100;
}

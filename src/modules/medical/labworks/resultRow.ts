export interface TestResult {
  test_name: string;
  /** The normal range, as the laboratory writes it. */
  reference_range: string;
  result: string | number;
  unit_of_measure: string;
  /** "H" for high, "L" for low, "P" for positive. */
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

/** Returns the CSS class for the table row of a result, and the data for the chart in this row. */
export function resultRow({ indicator, result, reference_low, reference_high }: TestResult) {
  return {
    alert: alerts[indicator] ?? '',
    hasChart: [reference_low, reference_high].every((bound) => (bound ?? '') !== ''),
    position: positionInRange(result, reference_low, reference_high),
  };
}

/**
 * Returns the position of a value between its bounds, in percent. Returns 0 for a value outside them, or when one of the
 * three is not a number.
 */
function positionInRange(...texts: [value: string | number, low: string, high: string]): number {
  const [value, low, high] = texts.map((text) => Number.parseFloat(String(text))) as [number, number, number];
  if (!(low <= value && value <= high && low < high)) return 0;
  return Math.round(((value - low) / (high - low)) * 10000) / 100;
}

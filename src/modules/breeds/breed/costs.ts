import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';

interface Cost {
  label: string;
  color: string;
  /** The yearly cost in dollars that the chart shows. */
  value: number;
  /** The yearly cost in dollars that the legend shows. It can differ from `value` only for grooming and emergencies. */
  legend: number;
}

/**
 * Returns the yearly costs of a breed. Grooming and emergencies share one entry: the chart shows the cost of
 * emergencies, and the legend that of grooming. If one of these costs is missing, both show the other one.
 */
export function costsOf(record: Attributes): Cost[] {
  const grooming = record['cost_grooming_boarding'];
  const emergencies = record['cost_emergencies_disease_treatment'];
  const cost = (color: string, label: string, value: number, legend = value) => ({
    label,
    color,
    value: value || 0,
    legend: legend || 0,
  });
  return [
    cost('#EBECED', t('breeds.cost.of.owning.chart.regular'), record['cost_regular_vet_care']),
    cost(
      '#C2C6CA',
      t('breeds.cost.of.owning.chart.grooming'),
      emergencies || grooming,
      grooming || emergencies,
    ),
    cost('#9AA0A8', t('breeds.cost.of.owning.chart.others'), record['cost_others']),
    cost('#78808A', t('breeds.cost.of.owning.chart.food'), record['cost_food_and_treats']),
  ];
}

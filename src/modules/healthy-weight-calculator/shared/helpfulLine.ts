import { t } from '@/lib/phrases';
import { withCommas } from '@/lib/utilities';

export const helpfulLine = (count: number): string =>
  t('healthyWeightCalculatorGlobal.helpfuls', {
    helpfuls: withCommas(count),
    smart_count: count,
  });

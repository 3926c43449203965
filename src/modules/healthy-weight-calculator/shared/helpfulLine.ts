import { t } from '@/lib/phrases';

export const helpfulLine = (count: number): string =>
  t('healthyWeightCalculatorGlobal.helpfuls', {
    helpfuls: count.toLocaleString('en-US'),
    smart_count: count,
  });

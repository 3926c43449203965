import type { NavigationType, PageParams } from '@/lib/PageView';
import { HealthyWeightCalculatorView } from './HealthyWeightCalculatorView';

export default (_params: PageParams, _name: string, navigationType: NavigationType) =>
  new HealthyWeightCalculatorView(navigationType !== 'navigate');

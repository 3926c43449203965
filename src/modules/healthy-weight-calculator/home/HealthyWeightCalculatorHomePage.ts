import type { PageModule } from '@/lib/PageView';
import { HealthyWeightCalculatorView } from './HealthyWeightCalculatorView';

export default { onCreate: () => new HealthyWeightCalculatorView().renderPage() } satisfies PageModule;

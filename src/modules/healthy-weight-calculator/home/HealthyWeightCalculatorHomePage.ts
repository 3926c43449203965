import type { PageModule } from '@/lib/PageView';
import { HealthyWeightCalculatorView } from './HealthyWeightCalculatorView';

export default {
  onCreate(_params, _name, navigationType) {
    const view = new HealthyWeightCalculatorView().renderPage();
    // Whoever comes back, also after a reload, finds what they told.
    if (navigationType !== 'navigate') view.showStoredPet();
    return view;
  },
} satisfies PageModule;

import type { PageModule } from '@/lib/PageView';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from '@/templates/symptomChecker.html?template';

class SymptomCheckerView extends BlankComponent {
  override template = page;
}

export default { onCreate: () => new SymptomCheckerView().renderPage() } satisfies PageModule;

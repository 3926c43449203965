import { config } from '@/config';
import type { PageModule } from '@/lib/PageView';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './disclaimer.html?template';

class DisclaimerComponent extends BlankComponent {
  override template = page;
  override templateData = { config };
}

export default { onCreate: () => new DisclaimerComponent().renderPage() } satisfies PageModule;

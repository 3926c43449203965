import type { PageModule } from '@/lib/PageView';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './returnPolicy.html?template';

class ReturnPolicyComponent extends BlankComponent {
  override template = page;
}

export default { onCreate: () => new ReturnPolicyComponent().renderPage() } satisfies PageModule;

import type { PageModule } from '@/lib/PageView';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './faqs.html?template';

class FaqsComponent extends BlankComponent {
  override template = page;
}

export default { onCreate: () => new FaqsComponent().renderPage() } satisfies PageModule;

import { config } from '@/config';
import type { PageModule } from '@/lib/PageView';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './contactUs.html?template';

class ContactUsComponent extends BlankComponent {
  override template = page;
  override templateData = { config };
}

export default { onCreate: () => new ContactUsComponent().renderPage() } satisfies PageModule;

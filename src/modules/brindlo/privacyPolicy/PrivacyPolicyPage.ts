import { config } from '@/config';
import type { PageModule } from '@/lib/PageView';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './privacyPolicy.html?template';

class PrivacyPolicyComponent extends BlankComponent {
  override template = page;
  override templateData = { config };
}

export default { onCreate: () => new PrivacyPolicyComponent().renderPage() } satisfies PageModule;

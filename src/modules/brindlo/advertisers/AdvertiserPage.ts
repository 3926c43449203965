import { config } from '@/config';
import type { PageModule } from '@/lib/PageView';
import { BlankComponent } from '@/shared/views/blankComponent/BlankComponent';
import page from './advertisers.html?template';

class AdvertiserComponent extends BlankComponent {
  override template = page;
  override templateData = { config };
}

export default { onCreate: () => new AdvertiserComponent().renderPage() } satisfies PageModule;

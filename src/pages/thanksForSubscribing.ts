import { config } from '@/config';
import { type PageModule, PageView } from '@/lib/PageView';
import page from '@/templates/thanksForSubscribing.html?template';

class ThanksForSubscribingView extends PageView {
  override preinitialize(): void {
    this.template = () => page({ home: `${config.constants.APP_URL}/` });
  }
}

export default { onCreate: () => new ThanksForSubscribingView().renderPage() } satisfies PageModule;

import { config } from '@/config';
import { PageView } from '@/lib/PageView';
import page from '@/templates/thanksForSubscribing.html?template';

class ThanksForSubscribingView extends PageView {
  override preinitialize(): void {
    this.template = () => page({ home: `${config.constants.APP_URL}/` });
  }
}

export default () => new ThanksForSubscribingView();

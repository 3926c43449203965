import tosPartial from '@/templates/tosPartial.html?template';
import { LandingView } from '@/views/LandingView';
import '@/shared/views/blankComponent/blankComponent.scss';

class TosView extends LandingView {
  override preinitialize(): void {
    this.template = tosPartial;
  }

  override initialize(): void {
    this.listenToOnce(this, 'pageReady', this.pageReadyScroll);
  }
}

export default () => new TosView();

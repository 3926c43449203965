import type { PageModule } from '@/lib/PageView';
import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { landingPage } from '@/views/LandingView';
import { MembershipHomeView } from './MembershipHomeView';

const page = landingPage(({ sectionPlayVideo }) => new MembershipHomeView(sectionPlayVideo));

/** The page is light: the phone's status bar needs dark text while it is on screen. */
function setStatusBar(style: 'default' | 'light'): void {
  if (DeviceDetectionManager.isIosApp()) phone().statusBar?.setStyle(style);
}

export default {
  onCreate(...showing) {
    setStatusBar('default');
    return page.onCreate(...showing);
  },
  onEnter() {
    setStatusBar('default');
    page.onEnter?.call(this);
  },
  onExit() {
    setStatusBar('light');
    page.onExit?.call(this);
  },
} satisfies PageModule;

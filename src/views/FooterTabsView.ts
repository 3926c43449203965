import Backbone from 'backbone';
import $ from 'jquery';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { UserManager } from '@/util/UserManager';
import tabs from './FooterTabsView.html?template';
import './footerTabs.scss';

const bar = () => $('.nav__floatingMenu');

/** The bar of tabs at the bottom of the phone app; on the web there is none. */
export const FooterTabsView = {
  render(): boolean {
    if (!DeviceDetectionManager.isNativeApp()) return false;
    const askAVetLink = AskAVetNavigationHelper.getEntryPage();
    bar().html(tabs({ isExpert: UserManager.isExpert(), askAVetLink }));
    FooterTabsView.setupKeyboard();
    return FooterTabsView.toggleMenu();
  },

  /** Away while the keyboard needs the room. */
  setupKeyboard(): void {
    $(window)
      .off('.footerTabs')
      .on('keyboardWillShow.footerTabs', () => show(false))
      .on('keyboardWillHide.footerTabs', () => void FooterTabsView.toggleMenu());
  },

  /** Shows the bar where the page has it. */
  toggleMenu(): boolean {
    if (!DeviceDetectionManager.isNativeApp()) return false;
    show(!document.body.classList.contains('noTabs'));
    FooterTabsView.showActivedLink();
    return true;
  },

  showActivedLink(): void {
    const route = `/${Backbone.history.getFragment()}`;
    const links = bar().find('a').removeClass('active').removeAttr('aria-current');
    links
      .filter((_index, link) => link.getAttribute('href') === route)
      .addClass('active')
      .attr('aria-current', 'page');
  },
};

/** The content regions of all pages, also of those still to come, leave the bar its room. */
function show(isShown: boolean): void {
  bar().prop('hidden', !isShown);
  const room = isShown ? 'calc(var(--tab-bar-height) + env(safe-area-inset-bottom))' : '0rem';
  document.documentElement.style.setProperty('--tab-bar-room', room);
}

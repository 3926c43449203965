import Backbone from 'backbone';
import $ from 'jquery';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { UserManager } from '@/util/UserManager';
import tabs from './FooterTabsView.html?template';
import './footerTabs.scss';

let isKeyboardUp = false;

const bar = () => $('.nav__floatingMenu');

/** The tab bar at the bottom of the phone app. The web site has none. */
export const FooterTabsView = {
  render(): boolean {
    if (!DeviceDetectionManager.isNativeApp()) return false;
    const askAVetLink = AskAVetNavigationHelper.getEntryPage();
    bar().html(tabs({ isExpert: UserManager.isExpert(), askAVetLink }));
    FooterTabsView.setupKeyboard();
    return FooterTabsView.toggleMenu();
  },

  setupKeyboard(): void {
    $(window)
      .off('.footerTabs')
      .on('keyboardWillShow.footerTabs keyboardWillHide.footerTabs', ({ type }) => {
        isKeyboardUp = type === 'keyboardWillShow';
        FooterTabsView.toggleMenu();
      });
  },

  /** Shows the tab bar, except on pages without it and while the keyboard is open. */
  toggleMenu(): boolean {
    if (!DeviceDetectionManager.isNativeApp()) return false;
    bar().prop('hidden', isKeyboardUp || document.body.classList.contains('noTabs'));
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

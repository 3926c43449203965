import $ from 'jquery';
import { config } from '@/config';
import { DAY } from '@/lib/durations';
import { Profile } from '@/models/profile';
import { MenuComponent } from '@/shared/views/menu/MenuComponent';
import { UserManager } from '@/util/UserManager';
import { FooterTabsView } from '@/views/FooterTabsView';

/** Draws the header, and decides on which pages the header and the phone's tab bar are shown. */
export const MenuManager = {
  /** Creates a new header for the account that is signed in now. */
  renderMenu(): void {
    globalThis.menu?.remove();
    $('#main-header').toggleClass('shopSurvivor', config.toggleConfig.SHOP);
    const kind = UserManager.getKind();
    const profile = kind ? new Profile({ kind }) : undefined;
    globalThis.menu = new MenuComponent({ model: profile }).render();
    profile?.fetch({ cache: true, expires: 2 * DAY });
    MenuManager.adjustMenu();
  },

  /** Draws the header again after a page change, because its content depends on the page. */
  reloadMenu(): void {
    if (!globalThis.menu) return;
    menu!.closeMenu();
    menu!.closeProfileOptions();
    menu!.render();
    MenuManager.adjustMenu();
  },

  adjustMenu(): void {
    const { classList } = document.body;
    const isWithoutHeader = classList.contains('fullPage') && !classList.contains('hasHeader');
    $('#main-header').prop('hidden', isWithoutHeader);
    if (!isWithoutHeader && classList.contains('smartTV')) return;
    if (!isWithoutHeader) FooterTabsView.render();
    FooterTabsView.toggleMenu();
  },
};

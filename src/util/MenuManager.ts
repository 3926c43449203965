import $ from 'jquery';
import { config } from '@/config';
import { DAY } from '@/lib/durations';
import { Profile } from '@/models/profile';
import { MenuComponent } from '@/shared/views/menu/MenuComponent';
import { UserManager } from '@/util/UserManager';
import { FooterTabsView } from '@/views/FooterTabsView';

/** Draws the header, and decides with the phone's tab bar where they show. */
export const MenuManager = {
  /** A new header, for whoever is signed in now. */
  renderMenu(): void {
    globalThis.menu?.remove();
    $('#main-header').toggleClass('shopSurvivor', config.toggleConfig.SHOP);
    const kind = UserManager.getKind();
    const profile = kind ? new Profile({ kind }) : undefined;
    globalThis.menu = new MenuComponent({ model: profile }).render();
    profile?.fetch({ cache: true, expires: 2 * DAY });
    MenuManager.adjustMenu();
  },

  /** After a page change: the header's content depends on the page. */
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

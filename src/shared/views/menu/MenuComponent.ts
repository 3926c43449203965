import $ from 'jquery';
import type { AccountKind } from '@/config';
import { noteDialog } from '@/lib/dialogs';
import { MINUTE } from '@/lib/durations';
import { FrameView } from '@/lib/FrameView';
import { t } from '@/lib/phrases';
import type { Profile } from '@/models/profile';
import { headOf } from '@/navigation/pageFocus';
import { currentAddress } from '@/navigation/returnAddress';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { openSearch } from '@/shared/utils/openSearch';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { UserManager } from '@/util/UserManager';
import { MyPetsSectionView } from '@/views/MyPetsSectionView';
import { type Cart, showBagCount } from './bagCount';
import categories from './categories.html?template';
import { MegaNavCOEItemCollection } from './collections/MegaNavCOEItemCollection';
import header from './MenuComponent.html?template';
import myPets from './myPets.html?template';
import slimBanner from './slimBanner.html?template';
import { MegaNavComponent } from './views/MegaNavComponent';
import { MegaNavCOEComponent } from './views/megaNavCOE/MegaNavCOEComponent';
import './menu.scss';

const onePet = 52;

/** The header of every page. Only one of the menu, the search bar and the account panel is open at a time. */
export class MenuComponent extends FrameView<Profile> {
  kind!: AccountKind | null;
  megaNavCOEItemCollection!: MegaNavCOEItemCollection;
  megaNavCOE!: MegaNavCOEComponent;
  private pets?: MyPetsSectionView;
  private isFetchingPets?: boolean;
  private menuPanel = { hide: () => this.closeMenu() };
  private profilePanel = { hide: () => this.closeProfileOptions() };
  private searchPanel = { hide: () => this.closeSearch() };

  override preinitialize(): void {
    this.el = document.getElementById('main-header')!;
    this.template = header;
    this.events = {
      'click .header__skip': () => headOf(activePage[0]!).focus(),
      'click li a[href]': this.navigate,
      'click .profileButton': this.openProfile,
      'click .menuButton': this.toggleMenu,
      'click .hasChildren > button': this.openChildren,
      'click .e-toogle-megaNavCOE > button': this.toogleMegaNavCOE,
      'click .searchButton': this.openSearch,
      'submit #searchForm': this.search,
      'click .leftArrow': this.previousPets,
      'click .rightArrow': this.nextPets,
      'click #logout': this.logout,
      'click .e-login': this.login,
    };
  }

  override initialize(): void {
    this.kind = UserManager.getKind();
    this.megaNavCOEItemCollection = new MegaNavCOEItemCollection();
    this.megaNavCOE = this.own(
      new MegaNavCOEComponent({
        collection: this.megaNavCOEItemCollection,
        onClose: () => this.closeSubMenus(),
      }),
    );
    this.listenTo(this.megaNavCOEItemCollection, 'sync', this.renderCategories);
    this.megaNavCOEItemCollection.fetch({ cache: true, expires: 5 * MINUTE });
    this.closeWhenLeft();
  }

  override render(): this {
    const { classList } = document.body;
    const isShown = classList.contains('hasHeader') || !classList.contains('fullPage');
    const isNew = this.draw(isShown ? this.template!(this.content()) : '');
    if (isNew) {
      if (this.$el.hasClass('menu--open')) this.closeMenu();
      this.closeProfileOptions();
      this.closeSearch();
      this.renderCategories();
      this.renderBagItemsNumber();
    }
    if (isNew || !this.isFetchingPets) this.renderPets();
    this.renderSlimBanner();
    return this;
  }

  private content(): object {
    const isNative = DeviceDetectionManager.isNativeApp();
    const hasUser = UserManager.hasUser();
    const homeOfApp = hasUser ? '/educational-center/questions/' : '/login/';
    return {
      kind: this.kind,
      isReviewer: UserManager.isUserMordor(),
      canBrowse: !isNative || hasUser,
      home: isNative ? homeOfApp : '/',
      askAVetLink: AskAVetNavigationHelper.getEntryPage(),
    };
  }

  private renderCategories(): void {
    this.$('.COEList').html(categories({ categories: this.megaNavCOEItemCollection.list() }));
    if (MegaNavComponent.MENU_IS_OPEN) this.megaNavCOE.render();
  }

  /** Loads the owner's pets again, because they may have changed. */
  private renderPets(): void {
    const place = this.$('#myPets');
    if (!place.length) return;
    const strip = $('<li id="myPets" class="myPets">').html(myPets());
    place.replaceWith(strip);
    if (this.pets) this.stopListening(this.pets.remove().pets);
    this.pets = this.own(new MyPetsSectionView({ viewElement: strip }));
    this.isFetchingPets = true;
    this.listenTo(this.pets.pets, 'sync error', () => {
      this.isFetchingPets = false;
      AskAVetNavigationHelper.updateLinks();
    });
  }

  renderSlimBanner(): void {
    const isShown = document.body.classList.contains('hasSlimBanner');
    $('#module__slimBanner').html(isShown ? slimBanner() : '');
  }

  renderBagItemsNumber(cart?: Cart): void {
    showBagCount(cart);
  }

  login(): void {
    globalThis.previousUrl = currentAddress();
    app.navigate('/login/');
  }

  logout(): void {
    LoginManager.oauthLogout();
  }

  toggleMenu(): void {
    this.showMenu(!this.$el.hasClass('menu--open'));
  }

  closeMenu(): void {
    this.showMenu(false);
  }

  private showMenu(isOpen: boolean): void {
    noteDialog(this.menuPanel, isOpen);
    this.resetMenu();
    this.$el.toggleClass('menu--open', isOpen);
    this.$('.menuButton').attr('aria-expanded', String(isOpen));
  }

  openProfile(): void {
    this.showProfile(!this.$('.profileButton').hasClass('active'));
  }

  closeProfileOptions(): void {
    this.showProfile(false);
  }

  private showProfile(isOpen: boolean): void {
    noteDialog(this.profilePanel, isOpen);
    this.$('.nav__profileOptions, .profileButton').toggleClass('active', isOpen);
    this.$('.profileButton').attr('aria-expanded', String(isOpen));
  }

  openSearch(): void {
    const isOpen = document.body.classList.contains('header--searchOpen');
    this.showSearch(!isOpen);
    if (!isOpen) this.$('#searchForm input').trigger('focus');
  }

  closeSearch(): void {
    this.showSearch(false);
  }

  private showSearch(isOpen: boolean): void {
    noteDialog(this.searchPanel, isOpen);
    document.body.classList.toggle('header--searchOpen', isOpen);
    this.$('.searchButton').toggleClass('active', isOpen).attr('aria-expanded', String(isOpen));
  }

  /** Opens or closes the submenu of a button. Submenus that contain this one stay open, and all others close. */
  openChildren(event: JQuery.TriggeredEvent): void {
    const item = $(event.currentTarget).parent();
    const isOpen = item.hasClass('children--open');
    this.closeProfileOptions();
    this.closeSubMenus();
    const open = item.parents('.hasChildren').add(isOpen ? [] : item);
    open.addClass('active children--open').children('button').attr('aria-expanded', 'true');
    if (isOpen) item.addClass('children--close');
  }

  resetMenu(): void {
    this.closeSubMenus();
  }

  closeSubMenus(): void {
    this.$('.hasChildren')
      .removeClass('active children--open children--close')
      .children('button')
      .attr('aria-expanded', 'false');
  }

  /**
   * Opens or closes the panel with the categories of the educational center. In narrow windows, they are in the menu.
   */
  toogleMegaNavCOE(event: JQuery.TriggeredEvent): void {
    if (DeviceDetectionManager.isSmallScreen()) return;
    if (MegaNavComponent.MENU_IS_OPEN) {
      this.megaNavCOE.close();
      return;
    }
    this.megaNavCOE.open();
    const isByKeyboard = event.detail === 0;
    if (isByKeyboard) this.megaNavCOE.$('a').first().trigger('focus');
  }

  navigate(event: JQuery.TriggeredEvent): void {
    const address = $(event.currentTarget).attr('href');
    const isForBrowser = event.metaKey || event.ctrlKey || event.shiftKey;
    if (event.isDefaultPrevented() || isForBrowser || !address || address === '#') return;
    event.preventDefault();
    this.closeMenu();
    this.closeProfileOptions();
    const mustSignIn = DeviceDetectionManager.isNativeApp() && !UserManager.hasUser();
    app.navigate(mustSignIn ? '/login/' : address, { params: { transition: 'none' } });
  }

  search(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    ErrorManager.clearErrors();
    const input = this.$('#searchForm input');
    const query = String(input.val());
    if (!query) {
      ErrorManager.renderTooltipError(input, { title: t('header.search.error.empty') });
      return;
    }
    this.closeSearch();
    input.trigger('blur');
    openSearch(query);
  }

  nextPets(): void {
    this.scrollPets(onePet);
  }

  previousPets(): void {
    this.scrollPets(-onePet);
  }

  private scrollPets(distance: number): void {
    this.$('#myPets ul')[0]?.scrollBy({ left: distance, behavior: 'smooth' });
  }

  /**
   * Closes the menu and the account panel when people click outside the header or move the focus there. Escape also
   * closes the search bar.
   */
  private closeWhenLeft(): void {
    const events = `click.${this.cid} focusin.${this.cid}`;
    $(document)
      .on(events, ({ target }) => {
        if (this.el.contains(target) || !target.isConnected || this.megaNavCOE.el.contains(target)) return;
        this.closeProfileOptions();
        if (this.$el.hasClass('menu--open')) this.closeMenu();
      })
      .on(`keydown.${this.cid}`, ({ key }) => {
        if (key === 'Escape') this.closeAndFocusButton();
      });
    this.onRemove(() => {
      $(document).off(`.${this.cid}`);
      this.$el.removeClass('menu--open');
      this.closeSearch();
    });
  }

  private closeAndFocusButton(): void {
    const button = this.$('[aria-expanded="true"]').last();
    if (!button.length) return;
    if (MegaNavComponent.MENU_IS_OPEN) this.megaNavCOE.close();
    else if (button.is('.menuButton')) this.closeMenu();
    else if (button.is('.hasChildren > button')) button.trigger('click');
    this.closeProfileOptions();
    this.closeSearch();
    button.trigger('focus');
  }
}

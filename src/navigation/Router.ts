import { decoded } from '@/lib/addresses';
import type { PageParams } from '@/lib/PageView';
import { parseParams } from '@/lib/pageParams';
import { PageRouter } from '@/navigation/PageRouter';
import { currentAddress, returnAddress } from '@/navigation/returnAddress';
import { routes } from '@/navigation/routes';
import { frontPage, isMarked, PrivatedPages } from '@/screens';
import { TokenManager } from '@/tokenmanager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { LoginManager } from '@/util/LoginManager';
import { UserManager } from '@/util/UserManager';
import { WellnessPlanManager } from '@/util/WellnessPlanManager';

type Captured = string | null;

/** Adds parameters to the end of a query. They replace parameters of the query that have the same names. */
function extend(query: Captured, pairs: Record<string, unknown>): string {
  const added = Object.entries(pairs).map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return [...(query ? [query] : []), ...added].join('&');
}

/** Turns a slug into a title: "dry-dog-food" into "Dry Dog Food". */
const titleOf = (slug: Captured): string =>
  (slug ?? '').replace(/\b\w/g, (letter) => letter.toUpperCase()).replaceAll('-', ' ');

/** Finds the page and its parameters for an address, and checks whether people may see the page. */
export class Router extends PageRouter {
  override preinitialize(): void {
    super.preinitialize();
    this.routes = routes;
  }

  /** Returns the decoded variable parts of the path, and then the query, whose values `parseParams` decodes later. */
  protected override _extractParameters(route: RegExp, fragment: string): string[] {
    const captured: Captured[] = route.exec(fragment)!.slice(1);
    const query = captured.pop() || null;
    return [...captured.map((part) => (part ? decoded(part) : null)), query] as string[];
  }

  /** Opens the front page. In the query, only `autoLogin` and `guest_order` count: they sign people in or out. */
  rootRoute(query: Captured): void {
    const { autoLogin, guest_order } = parseParams(query);
    const isNewOnPhone = DeviceDetectionManager.isNativeApp() && !TokenManager.tokenExists();
    if (autoLogin || guest_order) this.defaultRoute(frontPage, query);
    else if (isNewOnPhone) this.navigate(localStorage.getItem('tour') ? '/login/' : '/register/');
    else this.defaultRoute();
  }

  articleRoute(slug: Captured, slide: Captured, query: Captured): void {
    if (slide === null) this.defaultRoute('article', extend(query, { slug, fullview: true }));
    else if (Number.isNaN(Number(slide))) this.defaultRoute('404', extend(query, { slug }));
    else this.defaultRoute('article', extend(query, { slug, slide }));
  }

  brandRoute(category: Captured, brand_id: Captured, query: Captured): void {
    this.defaultRoute('shop/catalog', extend(query, { brand_id, url_slug: titleOf(category) }));
  }

  catalogRoute(category: Captured, id: Captured, query: Captured): void {
    this.defaultRoute('shop/catalog', extend(query, { id, url_slug: titleOf(category) }));
  }

  catalogSearchRoute(query: Captured): void {
    this.defaultRoute('shop/catalog/search', query);
  }

  categoriesRoute(slug: Captured, id: Captured, query: Captured): void {
    this.defaultRoute('shop/categories', extend(query, { id, url_slug: titleOf(slug) }));
  }

  /** An `id` in the query replaces the `id` of the path: /shop/product/ball/9/?id=10 shows product 10. */
  productDetailRoute(slug: Captured, id: Captured, query: Captured): void {
    this.defaultRoute('shop/product', `${extend(null, { id, slug })}&${query ?? ''}`);
  }

  brandDetailRoute(product: Captured): void {
    this.defaultRoute(`brands/products/${product}`);
  }

  questionRoute(pageIndex: Captured, query: Captured): void {
    this.searchRoute('questions', pageIndex, query);
  }

  articlesRoute(pageIndex: Captured, query: Captured): void {
    this.searchRoute('articles', pageIndex, query);
  }

  dogRoute(pageIndex: Captured, query: Captured): void {
    this.searchRoute('dog', pageIndex, query);
  }

  catRoute(pageIndex: Captured, query: Captured): void {
    this.searchRoute('cat', pageIndex, query);
  }

  canigiveRoute2(pageIndex: Captured, query: Captured): void {
    this.searchRoute('canigive', pageIndex, query);
  }

  expertsRoute(pageIndex: Captured, query: Captured): void {
    this.searchRoute('experts', pageIndex, query);
  }

  breedRoute2(pageIndex: Captured, query: Captured): void {
    this.searchRoute('breeds', pageIndex, query);
  }

  medicationsRoute(pageIndex: Captured, query: Captured): void {
    this.searchRoute('medications', pageIndex, query);
  }

  conditionsRoute(pageIndex: Captured, query: Captured): void {
    this.searchRoute('conditions', pageIndex, query);
  }

  searchRoute(center: Captured, pageIndex: Captured, query: Captured): void {
    this.defaultRoute(`search/${center}`, extend(query, { pageIndex }));
  }

  /** The home page of the educational center and some searches have the same address. `isSearch` marks the searches. */
  centerOfExcellenceRoute(query: Captured): void {
    this.defaultRoute(window.history.state?.isSearch ? 'search' : 'educational-center', query);
  }

  centerOfExcellenceRouteSubcategoryNews(): void {
    this.defaultRoute('educational-center/categories/subcategory', 'subcategorySlug=news');
  }

  centerOfExcellenceRouteSubcategoryAnswers(): void {
    this.defaultRoute('educational-center/categories/subcategory', 'subcategorySlug=answers');
  }

  centerOfExcellenceRouteCategory(categorySlug: Captured): void {
    this.defaultRoute('educational-center/categories', extend(null, { categorySlug }));
  }

  centerOfExcellenceRouteSubcategory(categorySlug: Captured, subcategorySlug: Captured): void {
    const query = extend(null, { categorySlug, subcategorySlug });
    this.defaultRoute('educational-center/categories/subcategory', query);
  }

  healthyWeightCalculatorRoute(questionNumber: Captured): void {
    this.defaultRoute('healthy-weight-calculator/question', extend(null, { questionNumber }));
  }

  kibblewiseRoute(step: Captured): void {
    this.defaultRoute('kibblewise/question', extend(null, { step }));
  }

  breedRoute(slug: Captured, query: Captured): void {
    this.defaultRoute('breed', extend(query, { slug }));
  }

  canigiveRoute(petType: Captured, slug: Captured, query: Captured): void {
    this.defaultRoute('canigive', extend(query, { petType, slug }));
  }

  conditionRoute(petType: Captured, slug: Captured, query: Captured): void {
    this.defaultRoute('condition', extend(query, { petType, slug }));
  }

  medicationRoute(slug: Captured, query: Captured): void {
    this.defaultRoute('medication', extend(query, { slug }));
  }

  wellnessOnboardingRoute(step: Captured, query: Captured): void {
    if (parseParams(query).autoLogin) LoginManager.oauthLogout(false);
    if (UserManager.hasCompletedOnboardingSetup()) {
      this.navigate('/', { replace: true });
    } else if (step === 'finished') {
      this.defaultRoute('hollenby-pet-wellness-plan/onboarding/finished');
    } else {
      const setup = extend(query, { step: step ?? '', hideZipCode: true });
      this.defaultRoute('hollenby-pet-wellness-plan/onboarding', setup);
    }
  }

  wellnessDashboardRoute(): void {
    const isSignedIn = TokenManager.tokenExists();
    if (isSignedIn && !UserManager.hasWellnessPlan()) {
      sessionStorage.setItem('noWellnessUserError', 'true');
      this.navigate('/profile/', { replace: true });
    } else if (!isSignedIn || UserManager.hasCompletedOnboardingSetup()) {
      this.defaultRoute('hollenby-pet-wellness-plan/dashboard');
    } else {
      sessionStorage.setItem('isCompletingSetupFromDashboard', 'true');
      this.navigate('/hollenby-pet-wellness-plan/onboarding/0', { replace: true });
    }
  }

  /** Shows a page. If another page has to come first, such as the login page, opens that page instead. */
  defaultRoute(paramPageName?: Captured, query?: Captured): void {
    const pageName = paramPageName || frontPage;
    const params = this.parseParams(query);
    if (paramPageName && WellnessPlanManager.shouldNavigateToNewWellnessPlan(paramPageName)) {
      WellnessPlanManager.navigateToWellnessPlan(paramPageName);
      this.history.forgetAddress();
    } else if (!paramPageName && DeviceDetectionManager.isNativeApp()) {
      this.navigateToEducationalCenterPage();
    } else if (params.guest_order) {
      LoginManager.oauthLogout(false);
      this.navigateGuestToShop(params);
    } else if (params.autoLogin) {
      LoginManager.oauthLogout(false);
      LoginManager.autoLogin(params);
    } else if (LoginManager.isLoginRequired(pageName)) {
      this.navigateToCredentialPage();
    } else if (this.hasEntered(pageName)) {
      const address = returnAddress() ?? '/';
      globalThis.previousUrl = null;
      this.navigate(address, { replace: true });
    } else {
      this.showPage(pageName, params);
    }
  }

  /**
   * Returns whether signed-in people have come back to a login or registration page, or have signed in in another tab
   * while this page was open. A login page that they open directly stays, because they may want to use another account.
   */
  private hasEntered(pageName: string): boolean {
    const isNew = this.getNavigationType() === 'navigate' && !previousUrl;
    return !isNew && TokenManager.tokenExists() && isMarked(pageName, 'entrance');
  }

  parseParams(query?: Captured): PageParams {
    return parseParams(query);
  }

  privateModule(pageName: string): boolean {
    return PrivatedPages.includes(pageName);
  }

  /** Opens the current address again without `guest_order`, after the account has been signed out. */
  navigateGuestToShop({ guest_order, ...params }: PageParams): void {
    const form = new URLSearchParams(Object.entries(params).map(([name, value]) => [name, String(value)]));
    globalThis.previousUrl = `${currentAddress().split('?')[0]}?${form}`;
    this.navigate(globalThis.previousUrl, { replace: true });
  }

  navigateToEducationalCenterPage(): void {
    this.navigate('/educational-center/questions/');
  }

  /** Opens the login or registration page in place of a private page. */
  navigateToCredentialPage(): void {
    const page = localStorage.getItem('practice')
      ? '/user/register/'
      : localStorage.getItem('tour')
        ? '/login/'
        : '/register/';
    this.navigate(page, { replace: true });
  }
}

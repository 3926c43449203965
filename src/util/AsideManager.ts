import $ from 'jquery';
import type { Attributes } from '@/lib/framework';
import { followScroll, resetAside } from '@/navigation/asidePosition';
import type { PageRecord } from '@/navigation/Navigator';
import { FilterAsideComponent } from '@/shared/views/filterAsideComponent/FilterAsideComponent';
import { EventsManager } from '@/util/EventsManager';
import type { AsideNavigation } from '@/views/AsideNavigation';
import { AsideView } from '@/views/AsideView';

/** What another feature puts into the aside. One that takes the aside itself as its element is a `FrameView`. */
interface AsideComponent {
  renderPage?(page: PageRecord): unknown;
  render(): unknown;
  remove(): unknown;
}

declare global {
  /** The one filters panel of the educational centre. */
  var educationalCenterFilters: AsideComponent | undefined;
}

const components = import.meta.glob<Record<string, new () => AsideComponent>>([
  '/src/modules/educational-center/shared/views/EducationalCenterFiltersView.ts',
  '/src/modules/membership/shared/components/MembershipAsideComponent/MembershipAsideComponent.ts',
  '/src/modules/shop/order/orderSummaryComponent/OrderSummaryComponent.ts',
  '/src/modules/shop/search/components/searchFilterComponent/SearchFiltersComponent.ts',
  '/src/modules/wellness-plan/dashboard/components/wellnessDashboardAsideComponent/WellnessDashboardAsideComponent.ts',
]);

const checkoutPaths = [
  '/shipping-method/update/',
  '/shop/shipping-address/',
  '/shop/review/',
  '/shop/prescription/',
  '/shop/payment/',
  '/shop/cart/',
];
const navigationPaths = ['/breed/', '/condition/', '/membership/dashboard/'];
const pathsWithoutAside = [
  '/confirmation/',
  '/product/',
  '/categories/',
  '/shop/',
  '/membership/payment/update/',
  '/kibblewise/',
  '/order-history/',
  '/feed/',
  '/educational-center/',
  '/hollenby-pet-wellness-plan/',
  '/ask-an-expert/options/',
];
const wellnessPages = /hollenby-pet-wellness-plan\/(dashboard|submit-claim)/;

const isAt = (paths: string[]): boolean => paths.some((path) => location.pathname.includes(path));

/** What fills the aside now, and how often it was emptied: a component that loads too late stays out. */
let content: { remove(): unknown } | undefined;
let turns = 0;

/** What stands beside the page on wide windows. */
export const AsideManager = {
  /** Fills the aside for the page just shown. */
  adjust(page: PageRecord): void {
    const { name } = page;
    AsideManager.removeAside();
    if (name === 'breed') renderContents(page, AsideManager.renderBreedAside);
    else if (isAt(checkoutPaths)) AsideManager.renderOrderSummaryAside(page);
    else if (name === 'condition') renderContents(page, AsideManager.renderConditionAside);
    else if (/educational-center|^search(\/|$)/.test(name)) {
      page.view.$('.module__filterTags li').filter('[data-value], [data-filter], [data-breed]').remove();
      AsideManager.renderEducationalCenterAside();
    } else if (name.includes('kibblewise/results')) {
      AsideManager.renderFilterAside(page);
      startFiltersAnew();
    } else if (wellnessPages.test(name)) AsideManager.renderWellnessDashboardAside(page);
    else if (name.includes('shop/catalog')) {
      AsideManager.renderShopAside(page);
      startFiltersAnew();
    } else if (isAt(['/membership/dashboard/'])) AsideManager.renderMembershipDashboardAside();
    else AsideManager.render();
  },

  /** The aside of ordinary pages. */
  render(): void {
    const { classList } = document.body;
    if (!classList.contains('desktopDevice') || classList.contains('fullPage')) return;
    if (!isAt([...navigationPaths, ...pathsWithoutAside])) newView().render();
  },

  renderBreedAside(data: Attributes): void {
    newView().render(true, { page: 'breed', data });
  },

  renderConditionAside(data: Attributes): void {
    newView().render(true, { page: 'condition', data });
  },

  async renderEducationalCenterAside(): Promise<void> {
    const Filters = await load('EducationalCenterFiltersView');
    if (!Filters) return;
    globalThis.educationalCenterFilters ??= new Filters();
    globalThis.educationalCenterFilters.render();
  },

  renderShopAside: (page: PageRecord): Promise<void> => renderComponent('SearchFiltersComponent', page),

  renderOrderSummaryAside: (page: PageRecord): Promise<void> =>
    renderComponent('OrderSummaryComponent', page),

  renderMembershipDashboardAside: (): Promise<void> => renderComponent('MembershipAsideComponent'),

  renderWellnessDashboardAside(page: PageRecord): Promise<void> {
    resetAside('still');
    return renderComponent('WellnessDashboardAsideComponent', page);
  },

  renderFilterAside(page: PageRecord): void {
    resetAside('still');
    content = new FilterAsideComponent({ page });
  },

  removeAside(): void {
    turns += 1;
    content?.remove();
    content = undefined;
    $('#page-container .page-aside').empty();
    resetAside('top');
    EventsManager.trigger('removeFilters');
  },

  /** Keeps the aside in view while the page scrolls. */
  setAsideBehaviour(): void {
    $(window)
      .on('scroll', followScroll)
      .on('resize', () => $(window).trigger('scroll'));
  },
};

function newView(): AsideView {
  content?.remove();
  const view = new AsideView({ el: '#page-container > .page-aside' });
  content = view;
  return view;
}

/** A page shown again has its record already; otherwise it draws the table itself when the record comes. */
function renderContents({ view }: PageRecord, render: (data: Attributes) => void): void {
  const data = view.model?.get('data');
  if (!data) return;
  render(data);
  (view as { asideNavigation?: AsideNavigation }).asideNavigation?.navigation();
}

/** The component of that name; none when it can't be loaded, or when another page came meanwhile. */
async function load(name: string): Promise<(new () => AsideComponent) | undefined> {
  const turn = turns;
  const path = Object.keys(components).find((id) => id.endsWith(`/${name}.ts`));
  // A failed load is reported where all of them are; the aside stays empty.
  const module = await components[path ?? '']?.().catch(() => undefined);
  return turn === turns ? module?.[name] : undefined;
}

async function renderComponent(name: string, page?: PageRecord): Promise<void> {
  const Component = await load(name);
  if (!Component) return;
  const component = new Component();
  content = component;
  if (page) component.renderPage?.(page);
  else component.render();
}

function startFiltersAnew(): void {
  const options = $('.filters__content li input');
  options.prop('checked', false).filter('#relevant').prop('checked', true);
}

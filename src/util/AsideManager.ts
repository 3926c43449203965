import $ from 'jquery';
import type { Attributes } from '@/lib/framework';
import { followScroll, resetAside } from '@/navigation/asidePosition';
import type { PageRecord } from '@/navigation/Navigator';
import { markedAs } from '@/screens';
import { FilterAsideComponent } from '@/shared/views/filterAsideComponent/FilterAsideComponent';
import { EventsManager } from '@/util/EventsManager';
import { loadCode } from '@/util/onDemand';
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

/** Those of features are found by the name that the page's line in the table says. */
const components = import.meta.glob<Record<string, new () => AsideComponent>>(
  '/src/modules/**/{*AsideComponent,EducationalCenterFiltersView,OrderSummaryComponent,SearchFiltersComponent}.ts',
);

/** What fills the aside now, and how often it was emptied: a component that loads too late stays out. */
let content: { remove(): unknown } | undefined;
let turns = 0;

/** What stands beside the page on wide windows. */
export const AsideManager = {
  /** Fills the aside for the page just shown. */
  adjust(page: PageRecord): void {
    AsideManager.removeAside();
    const aside = markedAs(page.name, 'aside');
    if (!aside) AsideManager.render();
    else if (aside in ownAsides) ownAsides[aside]!(page);
    else renderComponent(aside, page);
  },

  /** The aside of ordinary pages, once the window has room for it. */
  render(): void {
    const { classList } = document.body;
    const hasDefault = !classList.contains('fullPage') && !classList.contains('hasOwnAside');
    if (!content && hasDefault && classList.contains('desktopDevice')) newView().render();
  },

  renderBreedAside(data: Attributes): void {
    newView().render(true, { page: 'breed', data });
  },

  renderConditionAside(data: Attributes): void {
    newView().render(true, { page: 'condition', data });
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

/** Asides that need more than their component. */
const ownAsides: Record<string, (page: PageRecord) => unknown> = {
  none: () => {},
  breed: (page) => renderContents(page, AsideManager.renderBreedAside),
  condition: (page) => renderContents(page, AsideManager.renderConditionAside),

  filters(page) {
    resetAside('still');
    content = new FilterAsideComponent({ page });
    startFiltersAnew();
  },

  async EducationalCenterFiltersView({ view }) {
    view.$('.module__filterTags li').filter('[data-value], [data-filter], [data-breed]').remove();
    const Filters = await load('EducationalCenterFiltersView');
    if (!Filters) return;
    globalThis.educationalCenterFilters ??= new Filters();
    globalThis.educationalCenterFilters.render();
  },

  SearchFiltersComponent(page) {
    renderComponent('SearchFiltersComponent', page);
    startFiltersAnew();
  },

  WellnessDashboardAsideComponent(page) {
    resetAside('still');
    renderComponent('WellnessDashboardAsideComponent', page);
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
  const module = await loadCode(components[path ?? '']!).catch(() => undefined);
  return turn === turns ? module?.[name] : undefined;
}

async function renderComponent(name: string, page: PageRecord): Promise<void> {
  const Component = await load(name);
  if (!Component) return;
  const component = new Component();
  content = component;
  if (component.renderPage) component.renderPage(page);
  else component.render();
}

function startFiltersAnew(): void {
  const options = $('.filters__content li input');
  options.prop('checked', false).filter('#relevant').prop('checked', true);
}

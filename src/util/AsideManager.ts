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

/**
 * A component that a feature shows in the aside. If its element is the aside itself, it has to extend `FrameView`,
 * whose `remove()` leaves the aside in the document.
 */
interface AsideComponent {
  renderPage?(page: PageRecord): unknown;
  render(): unknown;
  remove(): unknown;
}

declare global {
  /** The filter panel of the educational center. It is created once and reused. */
  var educationalCenterFilters: AsideComponent | undefined;
}

/** The components for the aside. `screens.ts` names the component of a page, as in 'aside:OrderSummaryComponent'. */
const components = import.meta.glob<Record<string, new () => AsideComponent>>(
  '/src/modules/**/{*AsideComponent,EducationalCenterFiltersView,OrderSummaryComponent,SearchFiltersComponent}.ts',
);

/** The view in the aside. */
let content: { remove(): unknown } | undefined;
/** Counts how often the aside was emptied. If that happens while a component is loading, the component isn't shown. */
let removals = 0;

/** Fills the aside, the column next to the page in wide windows. */
export const AsideManager = {
  /** Replaces the content of the aside for the page that is now on screen. */
  adjust(page: PageRecord): void {
    AsideManager.removeAside();
    const aside = markedAs(page.name, 'aside');
    if (!aside) AsideManager.render();
    else if (aside in specialAsides) specialAsides[aside]!(page);
    else renderComponent(aside, page);
  },

  /** Shows the default aside, if the page uses it and the window is wide enough. */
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
    removals += 1;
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

/** Fills the asides that need more than a new component. The keys are the words after `aside:` in `screens.ts`. */
const specialAsides: Record<string, (page: PageRecord) => unknown> = {
  none: () => {},
  breed: (page) => renderContents(page, AsideManager.renderBreedAside),
  condition: (page) => renderContents(page, AsideManager.renderConditionAside),

  filters(page) {
    resetAside('still');
    content = new FilterAsideComponent({ page });
    resetFilters();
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
    resetFilters();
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

/**
 * Shows the table of contents if people come back to a page. A new page has no data yet, and shows its table of
 * contents itself when the data has loaded.
 */
function renderContents({ view }: PageRecord, render: (data: Attributes) => void): void {
  const data = view.model?.get('data');
  if (!data) return;
  render(data);
  (view as { asideNavigation?: AsideNavigation }).asideNavigation?.navigation();
}

/** Loads a component by name. Returns undefined if that fails, or if the aside has been emptied in the meantime. */
async function load(name: string): Promise<(new () => AsideComponent) | undefined> {
  const before = removals;
  const path = Object.keys(components).find((id) => id.endsWith(`/${name}.ts`));
  // `initialize.ts` reports the failure. The aside stays empty.
  const module = await loadCode(components[path ?? '']!).catch(() => undefined);
  return before === removals ? module?.[name] : undefined;
}

async function renderComponent(name: string, page: PageRecord): Promise<void> {
  const Component = await load(name);
  if (!Component) return;
  const component = new Component();
  content = component;
  if (component.renderPage) component.renderPage(page);
  else component.render();
}

function resetFilters(): void {
  const options = $('.filters__content li input');
  options.prop('checked', false).filter('#relevant').prop('checked', true);
}

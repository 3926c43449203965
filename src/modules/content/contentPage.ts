import type { PageModule, PageParams } from '@/lib/PageView';
import type { ReadingPageView } from './ReadingPageView';

interface ThisPage {
  view?: ReadingPageView;
}

/** The module of a page to read: `export default contentPage(({ slug }) => new BreedView(…))`. */
export const contentPage = (create: (params: PageParams) => ReadingPageView): PageModule => ({
  onCreate(params) {
    const view = create(params).renderPage();
    view.onPageEnter();
    return view;
  },

  onEnter(this: ThisPage) {
    this.view?.onPageReturn();
  },

  onExit(this: ThisPage) {
    this.view?.onPageExit();
  },
});

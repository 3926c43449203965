import type { PageModule, PageParams } from '@/lib/PageView';
import type { ContentDetailView } from './ContentDetailView';

interface ThisPage {
  view?: ContentDetailView;
}

/** The module of a page about one record: `export default contentPage(({ slug }) => new BreedView(…))`. */
export const contentPage = (create: (params: PageParams) => ContentDetailView): PageModule => ({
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

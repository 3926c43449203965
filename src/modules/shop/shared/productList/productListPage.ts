import type { PageModule, PageParams } from '@/lib/PageView';
import type { ProductListView } from './ProductListView';

/** The page module of a list of products: only the one on screen hears of the filters panel. */
export function productListPage(View: new (params: PageParams) => ProductListView) {
  return {
    onCreate(params) {
      const view = new View(params).renderPage();
      view.listen();
      return view;
    },
    onEnter(this: { view?: ProductListView }) {
      this.view?.listen();
    },
    onExit(this: { view?: ProductListView }) {
      this.view?.stopListeningToFilters();
    },
  } satisfies PageModule;
}

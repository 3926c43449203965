import { CacheManager } from '@/util/CacheManager';
import { UrlManager } from '@/util/UrlManager';

/** Searches the educational centre for exactly these words, without the filters of an earlier search. */
export function openSearch(query: string): void {
  if (CacheManager.isLocalStorageAvailable()) {
    localStorage.setItem('educationalCenterFilters', JSON.stringify({ query }));
  }
  app.navigate(UrlManager.addParamsToUrl('/search/', { query }));
}

import { config } from '@/config';
import { isMarked, type Mark, markedAs } from '@/screens';

/**
 * Sets the classes on the body of the document that describe the layout of a page. The styles and the managers of the
 * header, footer, aside, tab bar and ads read them.
 */
export function layOutPage(pageName: string): void {
  const is = (mark: Mark) => isMarked(pageName, mark);
  const aside = markedAs(pageName, 'aside');
  const classes = {
    fullPage: is('landing') || is('full'),
    hasHeader: is('header'),
    hasFooter: is('footer'),
    floatingPage: is('floating'),
    hasSlimBanner: config.toggleConfig.FREE_SHIPPING_BANNER && is('freeShipping'),
    hasOwnAside: !!aside,
    hasLeftAside: aside === 'filters' || aside === 'SearchFiltersComponent',
    noTabs: is('noTabs'),
    noAds: is('noAds'),
  };
  for (const [name, has] of Object.entries(classes)) document.body.classList.toggle(name, has);
}

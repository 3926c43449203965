import { breadcrumbsFormatter, centerPath } from '@/modules/coe/shared/slugs';
import breadcrumbs from '@/views/breadcrumbs.html?template';
import { CoeComponent } from './CoeComponent';
import '@/views/breadcrumbs.scss';

export interface Trail {
  /** The slug or the name of the category. */
  categorySlug?: string;
  /** The slug or the name of the subcategory. */
  subcategorySlug?: string;
  /** True if the last item is a link, too. */
  showSubcategoryLink?: boolean;
}

interface Crumb {
  text: string;
  href?: string;
}

/** Returns the breadcrumbs from the educational center's home page to a category or subcategory. */
export function trailOf({ categorySlug, subcategorySlug, showSubcategoryLink }: Trail): Crumb[] {
  const home = { text: 'Educational Center', href: '/educational-center/' };
  const [category, subcategory] = [categorySlug, subcategorySlug].map((slug) =>
    breadcrumbsFormatter(slug ?? ''),
  ) as [string, string];
  if (!subcategory) return category ? [home, { text: category }] : [home];
  if (!category) return [home, { text: subcategory, href: centerPath(subcategory) }];
  const parents = categorySlug === subcategorySlug ? [] : [category];
  const links = parents.map((text) => ({ text, href: centerPath(text) }));
  const last = showSubcategoryLink && { href: centerPath(...parents, subcategory) };
  return [home, ...links, { text: subcategory, ...last }];
}

export class BreadcrumbsComponent extends CoeComponent<Trail> {
  override preinitialize(): void {
    this.template = (trail) => breadcrumbs({ crumbs: trailOf(trail as Trail) });
  }
}

import { breadcrumbsFormatter, centrePath } from '@/modules/coe/shared/slugs';
import breadcrumbs from '@/views/breadcrumbs.html?template';
import { CoeComponent } from './CoeComponent';
import '@/views/breadcrumbs.scss';

export interface Trail {
  /** Names or slugs. */
  categorySlug?: string;
  subcategorySlug?: string;
  /** The last item leads somewhere, too. */
  showSubcategoryLink?: boolean;
}

interface Crumb {
  text: string;
  href?: string;
}

/** The way from the centre's home to a category or one below it. */
export function trailOf({ categorySlug, subcategorySlug, showSubcategoryLink }: Trail): Crumb[] {
  const home = { text: 'Educational Center', href: '/educational-center/' };
  const [category, subcategory] = [categorySlug, subcategorySlug].map((slug) =>
    breadcrumbsFormatter(slug ?? ''),
  ) as [string, string];
  if (!subcategory) return category ? [home, { text: category }] : [home];
  if (!category) return [home, { text: subcategory, href: centrePath(subcategory) }];
  const parents = categorySlug === subcategorySlug ? [] : [category];
  const links = parents.map((text) => ({ text, href: centrePath(text) }));
  const last = showSubcategoryLink && { href: centrePath(...parents, subcategory) };
  return [home, ...links, { text: subcategory, ...last }];
}

export class BreadcrumbsComponent extends CoeComponent<Trail> {
  override preinitialize(): void {
    this.template = (trail) => breadcrumbs({ crumbs: trailOf(trail as Trail) });
  }
}

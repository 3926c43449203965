/** Turns a name into a slug: "Behavior & Training" into "behavior-and-training". */
export const slugFormatter = (name: string): string =>
  name.trim().replaceAll(' ', '-').toLowerCase().replaceAll('&', 'and').replaceAll('?', '');

/** Turns a slug into a name: "behavior-and-training" into "Behavior & Training". */
export const breadcrumbsFormatter = (slug: string): string =>
  slug
    .replaceAll('-', ' ')
    .replace(' and ', ' & ')
    .replace(/(?<!\S)\p{L}/gu, (letter) => letter.toUpperCase());

/** Returns the address of a category's page. For a subcategory, pass the names of the category and the subcategory. */
export const centerPath = (...names: string[]): string =>
  `/educational-center/${names.map((name) => `${encodeURIComponent(slugFormatter(name))}/`).join('')}`;

/** "Behavior & Training" as it stands in an address. */
export const slugFormatter = (name: string): string =>
  name.trim().replaceAll(' ', '-').toLowerCase().replaceAll('&', 'and').replaceAll('?', '');

/** And back: "behavior-and-training" as people read it. */
export const breadcrumbsFormatter = (slug: string): string =>
  slug
    .replaceAll('-', ' ')
    .replace(' and ', ' & ')
    .replace(/(?<!\S)\p{L}/gu, (letter) => letter.toUpperCase());

/** The address of a category's page, or of one below it. */
export const centrePath = (...names: string[]): string =>
  `/educational-center/${names.map((name) => `${encodeURIComponent(slugFormatter(name))}/`).join('')}`;

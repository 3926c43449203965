import { config } from '@/config';

/** One path segment: whatever the value holds, it cannot reach another path. */
export function segment(value: unknown): string {
  return encodeURIComponent(String(value)).replace(/^\.{1,2}$/, (dots) => '%252E'.repeat(dots.length));
}

function path(parts: TemplateStringsArray, values: unknown[]): string {
  return parts.reduce((before, part, index) => before + segment(values[index - 1]) + part);
}

/** An address of the own API, each value one encoded segment: api`/api/pets/${id}.json` */
export function api(parts: TemplateStringsArray, ...values: unknown[]): string {
  return config.urls.base + path(parts, values);
}

/** The same for the e-commerce API: commerce`/order/${id}/` */
export function commerce(parts: TemplateStringsArray, ...values: unknown[]): string {
  return config.urls.ecommerceBase + path(parts, values);
}

/** An address with the access token in its query, for requests whose body cannot carry it. */
export function withToken(address: string): string {
  const token = localStorage.getItem('access_token');
  if (!token) return address;
  return `${address}${address.includes('?') ? '&' : '?'}access_token=${encodeURIComponent(token)}`;
}

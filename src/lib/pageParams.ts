import _ from 'underscore';
import { decoded } from '@/lib/addresses';
import type { PageParams } from '@/lib/PageView';

/** The parameters whose values stay texts, even if they contain only digits. */
const texts = ['hash', 'autoLogin', 'query'];

/**
 * Reads the parameters of a page from the query of its address. Numbers other than 0 are returned as numbers, except in
 * `id` and in the parameters listed in `texts`.
 */
export function parseParams(query?: string | null): PageParams {
  const params: PageParams = {};
  if (!query) return params;
  for (const pair of _.unescape(query).split('&')) {
    const [name = '', value = ''] = pair.split('=');
    if (name) params[name] = read(name, value);
  }
  return params;
}

function read(name: string, value: string): string | number {
  if (name === 'id') return value;
  if (name === 'question') return decoded(value.replaceAll('+', '%20'));
  return (!texts.includes(name) && Number(value)) || decoded(value);
}

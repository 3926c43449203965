import _ from 'underscore';
import { decoded } from '@/lib/addresses';
import type { PageParams } from '@/lib/PageView';

/** One-time codes, tokens and what people search for: digits only or not, they are texts. */
const texts = ['hash', 'autoLogin', 'query'];

/** The parameters of a page, from the query of its address. */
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

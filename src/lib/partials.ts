import { config } from '@/config';
import { type Template, template } from '@/lib/template';

const partials = new Map<string, Template>();

/** Names a fragment that templates and views include with `partial`; a later text replaces an earlier one. */
export function declarePartial(name: string, content: string | Template): void {
  partials.set(name, typeof content === 'string' ? template(content) : content);
}

/** The markup of a named fragment, which also reads the settings as `config`; empty while nothing has that name. */
export function partial(name: string, data: object = {}): string {
  return partials.get(name)?.(Object.assign(data, { config })) ?? '';
}

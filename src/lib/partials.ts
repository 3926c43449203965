import type { Template } from '@/lib/template';

const partials = new Map<string, Template>();

/**
 * Gives a template a name, so that other templates can include it with `partial(name)`. This is only needed if the
 * name is chosen while the app runs, or differs from the file name. For `partial('goTop')`, the build finds
 * goTop.html itself.
 */
export function declarePartial(name: string, fragment: Template): void {
  partials.set(name, fragment);
}

/** Returns the HTML of the template with this name, or an empty text if there is none. */
export const partial = (name: string, data?: object): string => partials.get(name)?.(data) ?? '';

import type { Template } from '@/lib/template';

const partials = new Map<string, Template>();

/**
 * Names a fragment that `partial` draws; a later fragment replaces an earlier one. A template that names one in its text
 * needs none of this: the build finds the file of that name.
 */
export function declarePartial(name: string, fragment: Template): void {
  partials.set(name, fragment);
}

/** The markup of a named fragment; empty while nothing has that name. */
export const partial = (name: string, data?: object): string => partials.get(name)?.(data) ?? '';

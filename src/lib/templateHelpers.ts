// Everything that is exported here can be used in all templates by its name.
export { default as _ } from 'underscore';
export { config } from '@/config';
export * from '@/lib/dates';
export { safeLink } from '@/lib/links';
export { partial } from '@/lib/partials';
export { t } from '@/lib/phrases';
export * from '@/lib/utilities';

import { config } from '@/config';

export const { toggleConfig } = config;

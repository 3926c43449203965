// What every template reaches by name, besides its own data.
export { default as _ } from 'underscore';
export { config } from '@/config';
export * from '@/lib/dates';
export { safeLink } from '@/lib/links';
export { partial } from '@/lib/partials';
export { t } from '@/lib/phrases';
export * from '@/lib/utilities';

import { config } from '@/config';

export const { toggleConfig } = config;

import Backbone from 'backbone';
import { UrlManager } from '@/util/UrlManager';

/** The code in the address that an e-mail's link has opened, as it was written. */
export function linkCode(): string {
  const query = Backbone.history.getFragment().split('?')[1] ?? '';
  return UrlManager.getQueryParams(query).hash ?? '';
}

import Backbone from 'backbone';
import { UrlManager } from '@/util/UrlManager';

/**
 * Returns the code in the address of this page. People open the page by a link in an email, and the code is their
 * proof.
 */
export function linkCode(): string {
  const query = Backbone.history.getFragment().split('?')[1] ?? '';
  return UrlManager.getQueryParams(query).hash ?? '';
}

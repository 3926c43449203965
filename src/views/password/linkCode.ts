import Backbone from 'backbone';
import { UrlManager } from '@/util/UrlManager';

/** Returns the code in the present address. It comes from a link in an email, and proves that the account is theirs. */
export function linkCode(): string {
  const query = Backbone.history.getFragment().split('?')[1] ?? '';
  return UrlManager.getQueryParams(query).hash ?? '';
}

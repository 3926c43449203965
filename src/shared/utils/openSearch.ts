import $ from 'jquery';
import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import { UrlManager } from '@/util/UrlManager';

/** Searches for the words in a form that was sent. Without any it says so, and is false. */
export function sendSearch(event: JQuery.TriggeredEvent): boolean {
  event.preventDefault();
  ErrorManager.clearErrors();
  const field = $(event.currentTarget).find('input');
  const query = String(field.val());
  if (query) openSearch(query);
  else {
    ErrorManager.renderModalError(t('search.error.empty'));
    field.trigger('focus');
  }
  return !!query;
}

/** Searches the educational centre for exactly these words, without the filters of an earlier search. */
export function openSearch(query: string): void {
  localStorage.setItem('educationalCenterFilters', JSON.stringify({ query }));
  const address = UrlManager.addParamsToUrl('/search/', { query });
  // The same words again start anew, in the same place.
  const replace = app.history.getFragment() === app.history.getFragment(address);
  if (replace) app.history.forgetAddress();
  app.navigate(address, { replace });
}

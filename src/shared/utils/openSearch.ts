import $ from 'jquery';
import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import { UrlManager } from '@/util/UrlManager';

/** Opens the search for the text in a submitted form. If the field is empty, shows an error and returns false. */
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

/** Opens the search of the educational center for this text, and removes the filters of an earlier search. */
export function openSearch(query: string): void {
  localStorage.setItem('educationalCenterFilters', JSON.stringify({ query }));
  const address = UrlManager.addParamsToUrl('/search/', { query });
  // If the page already shows the search for this text, it loads again and gets no second entry in the history.
  const replace = app.history.getFragment() === app.history.getFragment(address);
  if (replace) app.history.forgetAddress();
  app.navigate(address, { replace });
}

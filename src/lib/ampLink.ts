import $ from 'jquery';
import { config } from '@/config';

/** Says in the head where the quick version of the page on screen is; without a path there is none. */
export function linkAmpPage(path?: string): void {
  $('link[rel="amphtml"]').remove();
  if (!path) return;
  $('<link rel="amphtml">')
    .attr('href', config.constants.AMP_URL + path)
    .appendTo(document.head);
}

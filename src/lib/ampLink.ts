import $ from 'jquery';
import { config } from '@/config';

/**
 * Tells search engines the address of the AMP version of the page on screen, which loads faster on phones. Without a
 * path, removes this link.
 */
export function linkAmpPage(path?: string): void {
  $('link[rel="amphtml"]').remove();
  if (!path) return;
  $('<link rel="amphtml">')
    .attr('href', config.constants.AMP_URL + path)
    .appendTo(document.head);
}

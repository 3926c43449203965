import $ from 'jquery';
import { EventsManager } from '@/util/EventsManager';
import type { PageRecord } from '@/util/Navigator';

/** What stands beside the page on wide screens. */
export const AsideManager = {
  /** Empties the aside for the page just shown. */
  adjust(_page: PageRecord): void {
    $('#page-container > .page-aside').empty();
    EventsManager.trigger('removeFilters');
  },

  /** The aside of the first screen, before a page is shown: empty. */
  render(): void {
    $('#page-container > .page-aside').empty();
  },

  /** Places the aside again whenever the window changes its size. */
  setAsideBehaviour(): void {
    $(window).on('resize', () => $(window).trigger('scroll'));
  },
};

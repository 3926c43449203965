import $ from 'jquery';
import { eventBus } from '@/lib/eventBus';
import type { Collection, View } from '@/lib/framework';
import { ErrorManager } from '@/util/ErrorManager';
import content from './partFailure.html?template';

/**
 * Shows an error in a view when its list can't be loaded, with a button to try again. The error replaces the first `ul`
 * of the view until the list has been loaded: `offerAgain(this, this.pets, t('partFailure.pets'))`. Call it before the
 * view itself listens to "sync", so that the error is removed before the view draws the list.
 */
export function offerAgain(view: View, list: Collection, text: string): void {
  let notice: JQuery | undefined;
  const end = () => {
    notice?.remove();
    notice = undefined;
    view.$('ul').first().prop('hidden', false);
  };
  view.listenTo(list, 'sync', (source: object) => source === list && end());
  view.listenTo(list, 'error', (source: object, { statusText }: JQueryXHR) => {
    // A request is aborted when a newer one replaces it, so that isn't an error.
    if (source !== list || statusText === 'abort') return;
    end();
    notice = $(content({ text }));
    notice.find('button').on('click', () => {
      ErrorManager.clearBanner();
      list.fetch();
    });
    // Some views are hidden until they have content.
    view.$el.prop('hidden', false).removeClass('hidden');
    view.$('ul').first().prop('hidden', true).before(notice);
  });
}

/**
 * Handles the button that loads more entries of a list. `add` loads and shows them. Clicks are ignored until it has
 * ended. If it fails, people can click again.
 */
export async function addMore(button: JQuery, add: () => Promise<unknown>): Promise<void> {
  if (button.attr('aria-busy')) return;
  button.attr('aria-busy', 'true');
  try {
    await add();
  } catch (failure) {
    eventBus.trigger('loadFailure', failure);
  } finally {
    button.removeAttr('aria-busy');
  }
}

import $ from 'jquery';
import { eventBus } from '@/lib/eventBus';
import type { Collection, View } from '@/lib/framework';
import { ErrorManager } from '@/util/ErrorManager';
import content from './partFailure.html?template';

/**
 * While a part of a page can't get its list, this stands in the place of its first `ul`, says so and offers to try again:
 * `offerAgain(this, this.pets, t('partFailure.pets'))` in the view's `initialize()`, before it draws on "sync".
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
    // An aborted request has a newer one in its place.
    if (source !== list || statusText === 'abort') return;
    end();
    notice = $(content({ text }));
    notice.find('button').on('click', () => {
      ErrorManager.clearBanner();
      list.fetch();
    });
    // Parts without content are hidden.
    view.$el.prop('hidden', false).removeClass('hidden');
    view.$('ul').first().prop('hidden', true).before(notice);
  });
}

/** The button below a list adds to it, once at a time; what fails is asked for again by the next press. */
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

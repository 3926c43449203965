import { eventBus } from '@/lib/eventBus';
import type { View } from '@/lib/framework';
import type { PageView } from '@/lib/PageView';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { PageManager } from '@/util/PageManager';

/**
 * Has a view stand beside its page on wide windows, on others in the place that the page has for it. That may come later, and
 * anew.
 */
export function standBeside(view: View, page: PageView, place: string): void {
  const stand = () => {
    if (DeviceDetectionManager.isSmallScreen()) view.$el.appendTo(page.$(place));
    else view.$el.appendTo('#page-container > .page-aside');
  };
  stand();
  view.listenTo(PageManager, 'onResize:adjustMenu', stand);
  view.listenTo(eventBus, 'renderPage', (drawn: PageView) => {
    if (drawn !== page) return;
    stand();
    // A page that is drawn anew takes the handlers of what it held.
    view.delegateEvents();
  });
}

import { eventBus } from '@/lib/eventBus';
import type { View } from '@/lib/framework';
import type { PageView } from '@/lib/PageView';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { PageManager } from '@/util/PageManager';

/**
 * Shows a view next to its page in wide windows, and inside the page in narrow ones. `place` is the selector of the
 * container inside the page. The view moves when the size of the window changes, and when the page is drawn again.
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
    // When a page is drawn again, jQuery removes the event handlers of all elements that were in it.
    view.delegateEvents();
  });
}

import type { Model } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { AskAVetFloatWidget } from '@/views/AskAVetFloatWidgetView';

/** A page to read, with the question panel at its side while it is on screen. */
export abstract class ReadingPageView<M extends Model = Model> extends PageView<M> {
  private floatWidget?: AskAVetFloatWidget;

  onPageEnter(): void {
    this.floatWidget = new AskAVetFloatWidget().render();
  }

  /** The page comes back from the page stack. */
  onPageReturn(): void {
    this.onPageEnter();
    if (!this.isRendered) this.load?.();
  }

  onPageExit(): void {
    this.floatWidget?.empty();
  }
}

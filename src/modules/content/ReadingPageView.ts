import type { Model } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { AskAVetFloatWidget } from '@/views/AskAVetFloatWidgetView';

/** A page to read, with the question panel at its side while it is on screen. */
export abstract class ReadingPageView<M extends Model = Model> extends PageView<M> {
  /** Where the open panel would cover the text. */
  protected startsClosed = false;
  private floatWidget?: AskAVetFloatWidget;

  override onPageCreate(): void {
    this.floatWidget = new AskAVetFloatWidget({ startClosed: this.startsClosed }).render();
  }

  override onExit(): void {
    this.floatWidget?.empty();
  }
}

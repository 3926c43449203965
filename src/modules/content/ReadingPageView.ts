import type { Model } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { AskAVetFloatWidget } from '@/views/AskAVetFloatWidgetView';

/** The base class of content pages. While people see the page, it has the floating panel for asking a vet. */
export abstract class ReadingPageView<M extends Model = Model> extends PageView<M> {
  /** True if the panel has to be closed at first, because it would cover the text. */
  protected startsClosed = false;
  private floatWidget?: AskAVetFloatWidget;

  override onPageCreate(): void {
    this.floatWidget = new AskAVetFloatWidget({ startClosed: this.startsClosed }).render();
  }

  override onExit(): void {
    this.floatWidget?.empty();
  }
}

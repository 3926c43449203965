import { type Model, View } from '@/lib/framework';

/** A view on an element of the host page, which outlives it: removing the view leaves the element there, empty. */
export class FrameView<M extends Model = Model> extends View<M> {
  private drawn?: string;

  /** Writes the content, unless it is there already: then what is open, typed or focused stays. */
  protected draw(markup: string): boolean {
    if (markup === this.drawn) return false;
    this.drawn = markup;
    this.$el.html(markup);
    return true;
  }

  /** The framework's hook for taking the element away. */
  override _removeElement(): void {
    this.undelegateEvents();
    this.$el.empty();
  }
}

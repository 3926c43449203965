import { type Model, View } from '@/lib/framework';

/**
 * The base class of views whose element is part of `index.html`, such as the footer. Removing the view empties the
 * element, but leaves it in the document for the next view.
 */
export class FrameView<M extends Model = Model> extends View<M> {
  private drawn?: string;

  /**
   * Replaces the content, and returns true. If the markup is the same as last time, returns false and changes
   * nothing, so that open menus, typed text and the focus stay.
   */
  protected draw(markup: string): boolean {
    if (markup === this.drawn) return false;
    this.drawn = markup;
    this.$el.html(markup);
    return true;
  }

  /** Backbone's `remove()` calls this. The default would take the element out of the document. */
  override _removeElement(): void {
    this.undelegateEvents();
    this.$el.empty();
  }
}

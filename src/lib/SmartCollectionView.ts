import { type Collection, type ItemView, type Model, View } from '@/lib/framework';

/**
 * A view that shows a list, with one `itemView` for each model of its `collection`. The `template` is optional, and
 * is shown above the items. To insert the items somewhere else, override `render()` and use the elements that
 * `renderSubviews()` returns. In a page, use `renderItems()` instead of this class.
 *
 * The class with the same name in `smartmv.ts` also draws itself again whenever the list changes.
 */
export class SmartCollectionView<M extends Model = Model> extends View {
  declare collection: Collection<M>;
  itemView?: ItemView;

  renderSubviews(options?: object): HTMLElement[] {
    return this.renderItems(this.collection, this.itemView!, options);
  }

  override render(): this {
    const collection = this.collection.map((model) => model.attributes);
    this.$el.html(this.template?.({ collection }) ?? '');
    if (this.itemView) this.$el.append(this.renderSubviews());
    return this;
  }
}

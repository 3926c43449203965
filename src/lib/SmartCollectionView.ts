import { type Collection, type ItemView, type Model, View } from '@/lib/framework';

/**
 * A list on screen: one `itemView` for every model of its collection, below the template when there is one. A view
 * with a frame of its own puts what `renderSubviews` returns where its list belongs; a page does the same with
 * `renderItems`.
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

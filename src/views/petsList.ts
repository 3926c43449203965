/*
 * Draws a collection of pets into a list and draws it again after each `sync` of that collection.
 * An empty collection hides the block, and a later `sync` that brings pets shows it again.
 */
import { t } from '@/lib/phrases';
import { SmartCollectionView } from '@/lib/SmartCollectionView';
import type { PetsCollection } from '@/shared/collections/PetsCollection';
import type { PetModel } from '@/shared/models/PetModel';
import { PetItemView } from '@/views/PetItemView';
import { offerAgain } from '@/views/partFailure';

interface Options {
  viewElement: JQuery;
  collection: PetsCollection;
}

/** The public pets of another owner. The whole block is hidden if there are none. */
export class PetsListView extends SmartCollectionView<PetModel> {
  constructor({ viewElement, collection }: Options) {
    super({ el: viewElement[0], collection });
    this.itemView = PetItemView;
    offerAgain(this, collection, t('partFailure.pets'));
    this.listenTo(collection, 'sync', () => this.render());
  }

  override render(): this {
    this.$el.prop('hidden', !this.collection.length);
    // Without emptying the list first, a second `sync` would add the pets below those already
    // drawn.
    this.$('ul').first().empty().append(this.renderSubviews());
    return this;
  }
}

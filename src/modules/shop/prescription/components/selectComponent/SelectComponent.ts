import { type Collection, type Model, View } from '@/lib/framework';
import { ImgCacheManager } from '@/util/ImgCacheManager';
import { offerAgain } from '@/views/partFailure';
import select from './select.html?template';
import './select.scss';

interface Options<M extends Model> {
  items: Collection<M>;
  selectorType: 'Pet' | 'Vet';
  /** The id of the element that opens the list. Errors are shown at this element. */
  id: string;
  selected?: M;
  /** The error message that is shown when `items` can't be loaded. */
  failure: string;
  /** Returns the reason why an entry can't be selected, or undefined if it can. */
  whyNot?(item: M): string | undefined;
  onSelectItem(item: M): void;
  onAddItem(): void;
}

/** A list from which customers select a pet or a vet. It also has a button for adding a new one. */
export class SelectComponent<M extends Model = Model> extends View {
  private options: Options<M>;

  constructor(options: Options<M>) {
    super();
    this.options = options;
    offerAgain(this, options.items, options.failure);
    this.listenTo(options.items, 'sync update change', this.render);
  }

  override preinitialize(): void {
    this.className = 'rxSelect';
    this.events = { 'click .e-option': this.optionSelected, 'click .e-add-item': this.addNewItem };
  }

  override render(): this {
    const { items, selected, selectorType, id, whyNot } = this.options;
    const isOpen = this.$('details').prop('open');
    const options = items.map((item) => ({
      ...optionOf(item),
      cid: item.cid,
      isSelected: item === selected,
      reason: whyNot?.(item),
    }));
    this.$el.html(select({ id, selectorType, isOpen, options, chosen: selected && optionOf(selected) }));
    this.$('details').on('toggle', ({ currentTarget }) => this.showList(currentTarget as HTMLDetailsElement));
    return this;
  }

  /** Selects an entry without calling `onSelectItem`. */
  setItemModel(item: M): void {
    this.options.selected = item;
    this.render();
  }

  private optionSelected({ currentTarget }: JQuery.TriggeredEvent): void {
    const item = this.options.items.get(currentTarget.dataset.cid)!;
    this.setItemModel(item);
    this.close();
    this.options.onSelectItem(item);
  }

  /** Scrolls an opened list into view. Otherwise it could open below the edge of the window, where nobody sees it. */
  private showList({ open, lastElementChild }: HTMLDetailsElement): void {
    if (open) lastElementChild!.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }

  private addNewItem(): void {
    this.close();
    this.options.onAddItem();
  }

  private close(): void {
    this.$('details').prop('open', false).children('summary').trigger('focus');
  }
}

const optionOf = ({ attributes: { name, last_name, first_name, avatar_image } }: Model) => ({
  label: name || `${last_name}, ${first_name}`,
  picture: ImgCacheManager.getAvatar({ kind: 'small', image: avatar_image }),
});

import { scrollPageTo } from '@/lib/scrolling';
import type { AddressCollection } from '@/shared/collections/AddressCollection';
import type { Address, AddressModel } from '@/shared/models/AddressModel';
import { type AddressFormOptions, AddressFormView, type AddressPhrases } from '@/views/AddressFormView';
import list from './addressList.html?template';

/** For what stands above the list, such as the steps of a checkout. */
const roomAbove = 80;

interface Options extends AddressFormOptions {
  /** What people can choose from. */
  addressCollection: AddressCollection;
  /** Lists the addresses as long as there are any; else there is only the form. */
  isChoosing?: boolean;
  /** The one chosen before; the owner's default unless given. */
  marked?: AddressModel;
  onSelect?(address: Address): unknown;
  /** A part of the page that belongs to the chosen address: away while the form is there. */
  toogleElement?: JQuery;
}

/**
 * Lets people choose an address, change one or enter a new one. It saves nothing: `onSelect` and `onSubmit` get what was
 * chosen and entered. A guest's list holds the one address of the order.
 */
export class AddressesComponent extends AddressFormView {
  declare options: Options;
  private marked?: AddressModel;

  constructor(options: Options) {
    super(options);
    const isDefault = (address: AddressModel) => this.isGuest || !!address.get('default_address_shipping');
    this.marked = options.marked ?? options.addressCollection.find(isDefault);
  }

  override preinitialize(): void {
    super.preinitialize();
    this.events = {
      ...(this.events as object),
      'change [name="shippingAddress"]': this.selectDefault,
      'click .e-edit': this.edit,
      'click .e-add': () => this.openForm({}, 'default'),
    };
  }

  override render(isChoosing = this.options.isChoosing, phrases?: AddressPhrases): this {
    const { isGuest, marked } = this;
    const { addressCollection } = this.options;
    if (!isChoosing || !addressCollection.length) return this.drawForm(phrases ?? this.options.phrases);
    const choices = addressCollection.map((model) => ({
      address: model.attributes,
      isChosen: model === marked,
    }));
    this.$el.html(list({ choices, isGuest }));
    return this;
  }

  /** Reports the marked address. */
  selectDefault(): void {
    const choices = this.$('[name="shippingAddress"]');
    this.marked = this.options.addressCollection.models[choices.index(choices.filter(':checked'))];
    if (this.marked) this.options.onSelect?.(this.marked.attributes);
  }

  /** None is chosen after all: pressing any of them reports it again. */
  unmark(): void {
    this.marked = undefined;
    this.$('[name="shippingAddress"]').prop('checked', false);
  }

  /** Takes over an address that was saved. */
  keep(address: Address): void {
    const { addressCollection } = this.options;
    this.marked = this.isGuest
      ? addressCollection.reset([address])[0]
      : addressCollection.add(address, { merge: true });
  }

  /** Back to the list, with this address in it and marked. */
  switchToList(address?: Address): void {
    if (address) this.keep(address);
    this.options.toogleElement?.prop('hidden', false);
    this.render(true);
    scrollPageTo(this.el, roomAbove);
  }

  override cancel(): void {
    if (this.options.isChoosing && this.options.addressCollection.length) this.switchToList();
    else super.cancel();
  }

  private edit(event: JQuery.TriggeredEvent): void {
    const place = this.$('.e-edit').index(event.currentTarget);
    this.openForm(this.options.addressCollection.at(place).attributes, 'edit');
  }

  private openForm(address: Address, phrases: AddressPhrases): void {
    this.address = address;
    this.options.toogleElement?.prop('hidden', true);
    this.drawForm(phrases).$('input').first().trigger('focus');
  }

  private drawForm(phrases?: AddressPhrases): this {
    return this.renderForm(this.isGuest ? 'newShippingAddress' : phrases);
  }
}

import { scrollPageTo } from '@/lib/scrolling';
import type { AddressCollection } from '@/shared/collections/AddressCollection';
import { type Address, AddressModel } from '@/shared/models/AddressModel';
import { type AddressFormOptions, AddressFormView, type AddressPhrases } from '@/views/AddressFormView';
import { readForm } from '@/views/forms';
import list from './addressList.html?template';

/** For what stands above the list, such as the steps of a checkout. */
const roomAbove = 80;

interface Options extends AddressFormOptions {
  /** What people can choose from. */
  addressCollection: AddressCollection;
  /** Lists the addresses as long as there are any; else there is only the form. */
  isChoosing?: boolean;
  /** The one chosen before; the owner's default unless given. */
  marked?: Address;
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
  private marked?: Address;

  constructor(options: Options) {
    super(options);
    this.marked = options.marked;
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
    const { addressCollection } = this.options;
    if (!isChoosing || !addressCollection.length) return this.drawForm(phrases ?? this.options.phrases);
    const isMarked = ({ id, default_address_shipping }: Address) =>
      this.isGuest || (this.marked ? id === this.marked.id : default_address_shipping);
    this.$el.html(list({ addresses: addressCollection.toJSON(), isGuest: this.isGuest, isMarked }));
    return this;
  }

  /** Reports the marked address. */
  selectDefault(): void {
    const place = this.$('[name="shippingAddress"]').index(this.$('[name="shippingAddress"]:checked'));
    const address = this.options.addressCollection.at(Math.max(place, 0));
    if (place < 0 || !address) return;
    this.marked = address.attributes;
    this.options.onSelect?.(this.marked);
  }

  /** Back to the list, with this address in it and marked. */
  switchToList(address?: Address): void {
    const { addressCollection, toogleElement } = this.options;
    if (address && this.isGuest) addressCollection.reset([address]);
    else if (address) addressCollection.add(address, { merge: true });
    this.marked = address ?? this.marked;
    toogleElement?.prop('hidden', false);
    this.render(true);
    scrollPageTo(this.el, roomAbove);
  }

  /** What stands in the form now. */
  getAddressModel(): AddressModel {
    return new AddressModel(this.getAddress(readForm(this.$('form')[0] as HTMLFormElement)));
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

import { scrollPageTo } from '@/lib/scrolling';
import type { AddressCollection } from '@/shared/collections/AddressCollection';
import type { Address, AddressModel } from '@/shared/models/AddressModel';
import { type AddressFormOptions, AddressFormView, type AddressPhrases } from '@/views/AddressFormView';
import list from './addressList.html?template';

/** In pixels. Scrolling to the list leaves this space above it, so that the steps of the checkout stay visible. */
const roomAbove = 80;

interface Options extends AddressFormOptions {
  /** The addresses that customers can select. */
  addressCollection: AddressCollection;
  /** Shows the list of addresses first. Without this option, or without any address, the form is shown. */
  isChoosing?: boolean;
  /** The address that is selected at first. By default, this is the customer's default shipping address. */
  marked?: AddressModel;
  onSelect?(address: Address): unknown;
  /** A part of the page that belongs to the selected address. It is hidden while the form is open. */
  toogleElement?: JQuery;
}

/**
 * Lets customers select an address, change an address or enter a new one. It saves nothing: `onSelect` receives the
 * selected address, and `onSubmit` the address from the form. The list of a guest contains only the address of the
 * order.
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

  /** Passes the selected address, at first the default one, to `onSelect`. Does nothing if no address is selected. */
  selectDefault(): void {
    const choices = this.$('[name="shippingAddress"]');
    this.marked = this.options.addressCollection.models[choices.index(choices.filter(':checked'))];
    if (this.marked) this.options.onSelect?.(this.marked.attributes);
  }

  /** Clears the selection, so that customers can select the same address again. Call it when an address was refused. */
  unmark(): void {
    this.marked = undefined;
    this.$('[name="shippingAddress"]').prop('checked', false);
  }

  /** Adds a saved address to the list and selects it. The address of a guest replaces the previous one. */
  keep(address: Address): void {
    const { addressCollection } = this.options;
    this.marked = this.isGuest
      ? addressCollection.reset([address])[0]
      : addressCollection.add(address, { merge: true });
  }

  /** Closes the form and shows the list. An address that is given is added to the list and selected. */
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

import $ from 'jquery';
import { config } from '@/config';
import { api } from '@/lib/api';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { AddressCollection } from '@/shared/collections/AddressCollection';
import type { AddressModel } from '@/shared/models/AddressModel';
import { ErrorManager } from '@/util/ErrorManager';
import { ConfirmModal } from '@/views/ConfirmModal';
import { succeeds } from '@/views/forms';
import { PaymentMethodSectionView } from '@/views/PaymentMethodSectionView';
import page from './addressBook.html?template';
import list from './addresses.html?template';
import './addressBook.scss';

/** The page with the customer's address book. If the shop is switched on, it also shows the saved cards. */
export class ShippingAndBillingInformations extends PageView {
  private addresses!: AddressCollection;
  private cards?: PaymentMethodSectionView;

  override preinitialize(): void {
    this.events = {
      'change [name="defaultAddress"]': this.setDefaultAddress,
      'click .e-remove-address': this.confirmRemoval,
    };
  }

  override initialize(): void {
    this.addresses = new AddressCollection();
    this.listenTo(this.addresses, 'remove', this.drawAddresses);
  }

  override async load(): Promise<void> {
    const cards = config.toggleConfig.SHOP ? this.own(new PaymentMethodSectionView()) : undefined;
    if (!(await this.hasLoaded(this.addresses.fetch({ reset: true })))) return;
    this.cards?.remove();
    this.cards = cards;
    this.fill(page());
    this.drawAddresses();
    if (cards) this.$('#paymentMethod').append(cards.el);
  }

  private drawAddresses(): void {
    this.$('.e-addresses').html(list({ addresses: this.addresses.toJSON() }));
  }

  /** Makes another address the default. If this fails, the previous default is selected again. */
  private async setDefaultAddress({ currentTarget }: JQuery.TriggeredEvent): Promise<void> {
    const chosen = this.addresses.get($(currentTarget).val() as string)!;
    const address = api`/api/addresses/shipping/${chosen.id}/default.json`;
    const request = chosen.sendTo<{ data: string }>(address, {}, { method: 'PUT' });
    if (!(await succeeds(this, request))) return this.drawAddresses();
    for (const one of this.addresses.models) one.set({ default_address_shipping: one === chosen });
    ErrorManager.renderModalSuccess((await request).data);
  }

  private confirmRemoval({ currentTarget }: JQuery.TriggeredEvent): void {
    const address = this.addresses.get($(currentTarget).data('address'))!;
    ConfirmModal.confirm(() => this.removeAddress(address));
  }

  private async removeAddress(address: AddressModel): Promise<void> {
    try {
      await this.when(whileLoading(address.destroy({ wait: true }) as JQueryXHR));
      ErrorManager.renderModalSuccess(t('addressBook.removed'));
    } catch {
      ErrorManager.renderModalError(t('addressBook.notRemoved'));
    }
  }
}

export default () => new ShippingAndBillingInformations();

import type { View } from '@/lib/framework';
import { whileChoosing } from '@/lib/loading';
import { type Address, AddressModel } from '@/shared/models/AddressModel';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { AddressManager, type CheckedAddress } from '@/util/AddressManager';
import suggestions from './addressSuggestions.html?template';

interface Data {
  suggested: CheckedAddress[];
  /** Receives the index of the selected suggestion, or -1 if people keep the address that they have typed. */
  onChoose(place: number): void;
}

/** Suggests similar addresses when the address check doesn't know the address that people have typed. */
export class AddressSuggestionsModal extends ModalComponent<Data> {
  private showsAll = false;

  /**
   * Checks a new address, and returns the address to save. If the service suggests other addresses, people choose one
   * in the dialog; if they close it without a choice, the result is undefined. If the service refuses the address, the
   * promise fails with errors that a form can show at its fields. If the check itself doesn't work, the address counts
   * as correct.
   */
  static async validate(address: Address, page: View): Promise<Address | undefined> {
    if (address.id) return address;
    const check = new AddressModel(AddressManager.toCheck(address) as object);
    try {
      await check.takeValidation({ global: false } as object);
    } catch (failure) {
      const reason = AddressManager.asFieldErrors(failure as JQueryXHR);
      if (reason === failure) return address;
      throw reason;
    }
    const { is_valid, suggested_addresses: suggested = [] } = check.for_template();
    if (is_valid || !suggested.length) return address;
    // If people have left the page, the dialog opens when they come back to it.
    await page.when(Promise.resolve());
    const choice = new Promise<Address | undefined>((resolve) => {
      new AddressSuggestionsModal({
        suggested,
        onChoose: (place) =>
          resolve(suggested[place] ? AddressManager.fromSuggestion(suggested[place], address) : address),
        onHide: () => resolve(undefined),
      }).show();
    });
    return whileChoosing(choice);
  }

  override preinitialize(): void {
    this.modalId = '#addAddress__addressSuggestion';
    this.template = suggestions;
    this.events = {
      'change [name="optionsRadios"]': () => this.$('.e-save').prop('disabled', false),
      'click .e-load-all': this.loadAll,
      'click .e-keep': () => this.choose(-1),
      'click .e-save': () => this.choose(Number(this.$('[name="optionsRadios"]:checked').val())),
    };
  }

  override htmlData(): object {
    const { suggested } = this.data;
    return {
      suggested: this.showsAll ? suggested : suggested.slice(0, 3),
      hasMore: !this.showsAll && suggested.length > 3,
    };
  }

  private loadAll(): void {
    const chosen = this.$('[name="optionsRadios"]:checked').val();
    this.showsAll = true;
    this.render();
    if (chosen) this.$(`[name="optionsRadios"][value="${chosen}"]`).prop('checked', true).trigger('change');
  }

  private choose(place: number): void {
    this.data.onChoose(place);
    this.hide();
  }
}

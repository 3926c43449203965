import { api } from '@/lib/api';
import { eventBus } from '@/lib/eventBus';
import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import type { PetModel } from '@/shared/models/PetModel';
import { PetManager } from '@/util/PetManager';
import { sendForm } from '@/views/forms';
import block from './insuranceTemplate.html?template';

/** Shows the pet's insurance, and the form that changes it. Triggers "saved". */
export class InsuranceView extends View<PetModel> {
  /** Whether the form is open, or opens as soon as the list of insurers has been loaded. */
  isOpen = false;

  override preinitialize(): void {
    this.template = block;
    this.events = { 'click .insuranceDetailsUpdate, .e-add-insurance': this.open, 'submit form': this.save };
  }

  /** Opens the form. If the list of insurers can't be loaded, the form stays closed: it would offer no choice. */
  private async open(): Promise<void> {
    if (this.isOpen) return;
    this.isOpen = true;
    try {
      await this.when(whileLoading(PetManager.getPetInsurances()));
    } catch (failure) {
      this.isOpen = false;
      eventBus.trigger('loadFailure', failure);
      return;
    }
    this.$('#tessaron_form_insurance').val(String(this.model.get('insurance')?.id ?? -1));
    this.$('.insuranceDetails, .step01').prop('hidden', true);
    this.$('.step02').prop('hidden', false);
    this.$('#tessaron_form_insurance').trigger('focus');
  }

  private save(event: JQuery.TriggeredEvent): Promise<void> {
    const { id } = this.model;
    return sendForm(event, {
      check: ({ insurance }) => ({ insurance: insurance === '-1' && t('pet-profile.pet-insurance.choose') }),
      send: async (fields) => {
        await this.model.sendTo(api`/api/pets/${id}/insurance.json`, fields);
        await PetManager.refreshAfterChange(id);
      },
      done: () => {
        this.isOpen = false;
        this.trigger('saved');
      },
    });
  }
}

import autosize from 'autosize';
import { DAY } from '@/lib/durations';
import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import deletePet from '@/modules/pet/shared/templates/deletePetTemplate.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { ConfirmModal } from '@/views/ConfirmModal';
import { sendForm, succeeds } from '@/views/forms';
import { NewPetView } from '../shared/views/NewPetView';
import page from './editPetTemplate.html?template';
import { PetPictureView } from './PetPictureView';

/** The page where an owner changes a pet and its picture, or deletes the pet. */
export class EditPetProfileView extends NewPetView {
  private picture!: PetPictureView;

  override preinitialize(): void {
    this.events = {
      'submit form': this.save,
      'click .e-discard': this.goBack,
      'click .e-delete-request': () =>
        ConfirmModal.confirm(() => this.deletePet(), {
          template: deletePet,
          modalId: '#editPetProfileDeletePet',
        }),
    };
  }

  override initialize(): void {
    this.picture = this.own(new PetPictureView({ model: this.model }));
    this.onRemove(() => autosize.destroy(this.$('textarea')));
  }

  override async load(): Promise<void> {
    const pet = this.model.fetch({ expires: 2 * DAY });
    if (!(await this.hasLoaded(pet.then(() => this.getPetType())))) return;
    if (!this.model.isOwn) {
      app.navigate(`/pet/profile/?id=${this.model.id}`, { replace: true });
      return;
    }
    this.fill(page(this.formData()));
    this.startForm();
    autosize(this.$('textarea'));
    this.picture.drawInto(this.$el);
    // Only the picture is drawn again, so that the text typed in the form stays.
    this.listenTo(this.model, 'change:avatar_image', () => this.picture.drawInto(this.$el));
  }

  save(event: JQuery.TriggeredEvent): Promise<void> {
    const { insurance_policy_number = '', insurance: insurer } = this.model.attributes;
    return sendForm(event, {
      check: (fields) => ({ birthday: this.birthdayError(fields) }),
      // The form has no policy field for owners outside the US, so their stored policy number is sent again.
      send: (fields) => {
        const policy = { insurance_policy_number, ...fields } as Attributes;
        return this.sendPet({ ...policy, insurance: (policy.insurance_policy_number && insurer?.id) || '' });
      },
      done: () => this.goBack(),
    });
  }

  private goBack(): void {
    app.goBackOr(`/pet/profile/?id=${this.model.id}`);
  }

  private async deletePet(): Promise<void> {
    if (!(await succeeds(this, this.model.sendTo(this.model.url(), {}, { method: 'DELETE' })))) return;
    app.navigate('/profile/', { replace: true });
    ErrorManager.renderModalSuccess(t('pet-profile-edit.delete.success'));
  }
}

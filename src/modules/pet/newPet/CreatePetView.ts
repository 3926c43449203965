import { config } from '@/config';
import { api } from '@/lib/api';
import { Model } from '@/lib/framework';
import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import benefits from '@/modules/pet/shared/templates/insuranceBenefitsTemplate.html?template';
import { PetModel } from '@/shared/models/PetModel';
import skipPet from '@/shared/templates/skipChoosePetTemplate.html?template';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { extendPendingQuestion, readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { CameraManager, type Photo } from '@/util/cameramanager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { FileUploadManager } from '@/util/fileUploadManager';
import { MenuManager } from '@/util/MenuManager';
import { PetManager } from '@/util/PetManager';
import { UserManager } from '@/util/UserManager';
import { ConfirmModal } from '@/views/ConfirmModal';
import { FormError, sendForm } from '@/views/forms';
import picture from '@/views/picture.html?template';
import { NewPetView } from '../shared/views/NewPetView';
import page from './newPetTemplate.html?template';
import '@/views/picture.scss';

const avatarError = 'Something wrong occurred with the profile avatar!';

/** The page where an owner creates a pet. The `flow` in its address decides which page follows. */
export class CreatePetView extends NewPetView {
  /** The chosen picture. It is uploaded once the pet has been created. */
  private readonly avatar = new Model<Photo>({ uri: '' });

  constructor(private readonly params: PageParams) {
    super({ model: new PetModel() });
  }

  override preinitialize(): void {
    this.events = {
      'submit form': this.save,
      'click .right-link': this.skip,
    };
  }

  /** True when the form also asks for a picture, and the pet's profile is the next page. */
  private get isFull(): boolean {
    return this.params.full === 'true';
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.getPetType()))) return;
    const hasQuestion = this.params.flow === 'question' && !!readPendingQuestion().question;
    const label = t('pet-new.setpicture');
    const home = config.constants.HOLLENBY_INSURANCE_HOME_PAGE;
    this.fill(page({ ...this.formData(), isFull: this.isFull, hasQuestion, picture, label, home }));
    this.startForm();
    if (this.isFull) FileUploadManager.initialize({ page: this.$el, uploadThen: true, model: this.avatar });
  }

  save(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: (fields) => ({
        avatar: !isPicture(this.avatar.get('file')) && avatarError,
        birthday: this.birthdayError(fields),
      }),
      send: async (fields) => {
        // After a reload, only the history still contains the id of the new pet. People may also go back to this entry to
        // create another pet, or with another account.
        const { petId, petName, owner } = history.state;
        const isSame = petName === fields.name && owner === UserManager.getUserId();
        if (petId && isSame) this.model.set({ id: petId });
        // Remembers the new pet. If its picture can't be uploaded, sending the form again doesn't create a second pet.
        this.model.set(await this.sendPet(fields));
        const note = { petId: this.model.id, petName: fields.name, owner: UserManager.getUserId() };
        if (this.isCurrent) app.history.note(note);
        await this.sendAvatar().finally(() => MenuManager.renderMenu());
      },
      done: () => {
        this.finish();
        if (this.model.get('insurance')?.name === 'Covenda')
          new ModalComponent({ template: benefits, modalId: '#covendaBenefits' }).show();
      },
    });
  }

  private async sendAvatar(): Promise<void> {
    if (!this.avatar.get('uri')) return;
    const sender = DeviceDetectionManager.isNativeApp() ? CameraManager : FileUploadManager;
    try {
      await sender.uploadPictureFromModel(this.avatar, api`/api/pets/${this.model.id}/avatar.json`);
      PetManager.cleanPetRelatedCache(this.model.id);
    } catch {
      throw new FormError(avatarError);
    }
  }

  skip(event: JQuery.Event): void {
    event.preventDefault();
    const finish = () => this.finish();
    if (this.params.flow === 'question')
      ConfirmModal.confirm(finish, { template: skipPet, modalId: '#askAnExpert__skipChoosePet' });
    else finish();
  }

  private finish(): void {
    const { flow } = this.params;
    // Once the pet exists, the form would change it. So the next page replaces the form in the browser's history.
    const replace = !!this.model.id;
    if (flow === 'question') {
      extendPendingQuestion({ pet: this.model.get('id') ?? null, remainingValue: false });
      AskAVetNavigationHelper.nextStepFromNewPet({ replace });
    } else if (flow === 'membership') app.navigate('/membership/thank-you/', { replace });
    else if (this.isFull) app.navigate(`/pet/profile/?id=${this.model.id}`, { replace });
    else app.navigate('/what-to-do-next/', { replace });
  }
}

const isPicture = (file?: File): boolean => !file || /\.(png|jpe?g)$/i.test(file.name);

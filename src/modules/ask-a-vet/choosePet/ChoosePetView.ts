import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import skipPet from '@/shared/templates/skipChoosePetTemplate.html?template';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { extendPendingQuestion, type PendingQuestion } from '@/shared/utils/pendingQuestion';
import { PetPickerComponent } from '@/shared/views/petPickerComponent/PetPickerComponent';
import { ErrorManager } from '@/util/ErrorManager';
import { ConfirmModal } from '@/views/ConfirmModal';
import page from './choosePet.html?template';

/** The page on which owners choose the pet that their question is about. */
export class ChoosePetView extends PageView {
  pets!: PetsCollection;
  /** Whether the app was opened at this page. Owners without pets then stay here, and aren't sent to the pet form. */
  private isFirstPage!: boolean;

  override initialize(): void {
    this.pets = new PetsCollection();
    this.isFirstPage = !app.actualPage;
  }

  override async load(): Promise<void> {
    const pets = new Promise((success, failure) => {
      this.pets.fetchAll({ success }).fail(failure);
    });
    if (!(await this.hasLoaded(pets))) return;
    if (this.pets.length || this.isFirstPage) this.draw();
    else app.navigate('/pet/new/?flow=question', { replace: true, params: { leaveAnyway: true } });
  }

  private draw(): void {
    this.$content.html(page());
    this.own(
      new PetPickerComponent({
        el: this.$('.e-choose-pet'),
        collection: this.pets,
        title: t('pet-choose.questionflow.title'),
        onSavePetPick: (id) => this.choose(id),
        onSkipClick: () =>
          ConfirmModal.confirm(() => storeChoice({ pet: null, remainingValue: false }), {
            template: skipPet,
            modalId: '#askAnExpert__skipChoosePet',
          }),
      }),
    ).render();
    this.announce();
  }

  private choose(id?: number): void {
    const pet = id && this.pets.get(id);
    if (!pet) {
      ErrorManager.renderModalError(t('pet-choose.error.none'));
      return;
    }
    ErrorManager.clearErrors();
    storeChoice({ pet: Number(pet.id), remainingValue: pet.get('remainingValue') });
  }
}

/** Adds the choice to the pending question, and opens the next page. */
function storeChoice(chosen: PendingQuestion): void {
  extendPendingQuestion(chosen);
  AskAVetNavigationHelper.nextStepFromChoosePet();
}

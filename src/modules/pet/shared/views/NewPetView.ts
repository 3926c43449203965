import { Breeds } from '@/collections/breeds';
import { PetTypes } from '@/collections/petTypes';
import type { Attributes } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import type { PetModel } from '@/shared/models/PetModel';
import { PetManager } from '@/util/PetManager';
import { UserManager } from '@/util/UserManager';
import { SuggestedList } from '@/views/SuggestedList';
import { petRequest, readBirthday } from '../petRequest';
import insuranceForm from '../templates/partials/insuranceFormPartial.html?template';
import petFields from '../templates/partials/petFieldsPartial.html?template';
import './petForm.scss';

/** Kinds that nobody can choose for a pet. */
const notOffered = ['Horse', 'Rabbit'];

const kindField = '#tessaron_form_petType';
const breedField = '#tessaron_form_breed';

/** The form that creating and editing a pet share. */
export abstract class NewPetView extends PageView<PetModel> {
  private readonly types = new PetTypes();
  /** Those of the chosen type. */
  private breeds = new Breeds();
  private suggestions!: SuggestedList;

  override preinitialize(): void {
    this.events = {
      [`change ${kindField}`]: this.getBreeds,
      [`blur ${breedField}`]: this.settleBreed,
    };
  }

  /** Gets the pet types, and the breeds of the pet's own. */
  protected async getPetType(): Promise<void> {
    const ownType = this.model.get('pet_type')?.id;
    await Promise.all([this.types.fetch(), ownType && this.fetchBreeds(ownType)]);
  }

  private async fetchBreeds(type: number): Promise<void> {
    const breeds = Object.assign(new Breeds(), { petTypeId: type });
    this.breeds = breeds;
    await breeds.fetch();
  }

  /** What the form's templates are filled with. */
  protected formData(): Attributes {
    const pet = this.model.for_template();
    const [year, month, day] = (pet.birthday || '').split('-');
    const types = this.types
      .toJSON()
      .filter(({ id, name }: Attributes) => !notOffered.includes(name) || id === pet.pet_type?.id);
    return {
      ...pet,
      year,
      month,
      day,
      types,
      petFields,
      insuranceForm,
      isInUS: UserManager.getCountry() === 'US',
    };
  }

  /** Once the form is on the page. */
  protected startForm(): void {
    this.suggestions = this.own(
      new SuggestedList({ container: this.$('.w-suggestion'), collection: this.breeds }),
    );
    this.showBreedField(!this.hasKind || this.breeds.length > 0);
  }

  private get hasKind(): boolean {
    return this.$(kindField).val() !== '-1';
  }

  /** Offers the breeds of the type just chosen; a type without any has a free field. */
  async getBreeds(event?: JQuery.Event): Promise<void> {
    event?.preventDefault();
    const type = Number(this.$(kindField).val());
    this.$(`#tessaron_breed_id, ${breedField}`).val('');
    if (!this.hasKind) return this.showBreedField(true);
    // Whoever can't get the list may write the breed instead.
    await this.when(whileLoading(this.fetchBreeds(type))).catch(() => {});
    if (this.breeds.petTypeId !== type) return;
    this.suggestions.setCollection(this.breeds);
    this.showBreedField(this.breeds.length > 0);
    if (this.breeds.length) this.$('#tessaron_form_custom_breed').val('');
  }

  private showBreedField(isListed: boolean): void {
    this.$('.w-suggestion').prop('hidden', !isListed);
    this.$(breedField).prop('disabled', !this.hasKind);
    this.$('.petForm__ownBreed').prop('hidden', isListed);
  }

  /** Only a listed breed counts: other words give way to the one picked before, so that people see what is saved. */
  private settleBreed(): void {
    const [text, id] = [this.$(breedField), this.$('#tessaron_breed_id')];
    const typed = String(text.val()).trim().toLowerCase();
    const named = this.breeds.find((breed) => breed.get('name').toLowerCase() === typed);
    if (named || !typed) id.val(named?.id ?? '');
    text.val(this.breeds.get(id.val() as string)?.get('name') ?? '');
  }

  protected birthdayError(fields: Attributes): string | undefined {
    const result = readBirthday(fields);
    return 'error' in result ? result.error : undefined;
  }

  /** Sends the form; the answer has the pet as it is now. */
  protected async sendPet(fields: Attributes): Promise<Attributes> {
    const { data } = await this.model.save(petRequest(fields));
    await PetManager.refreshAfterChange(data.id);
    return data;
  }
}

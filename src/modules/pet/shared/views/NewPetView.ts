import type { Breeds } from '@/collections/breeds';
import { PetTypes } from '@/collections/petTypes';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import type { PetModel } from '@/shared/models/PetModel';
import { PetManager } from '@/util/PetManager';
import { UserManager } from '@/util/UserManager';
import { BreedFields, breedsOf } from '@/views/BreedFields';
import { petRequest, readBirthday } from '../petRequest';
import insuranceForm from '../templates/partials/insuranceFormPartial.html?template';
import petFields from '../templates/partials/petFieldsPartial.html?template';
import './petForm.scss';

/** Types that the form doesn't offer, except for a pet that already has one of them. */
const notOffered = ['Horse', 'Rabbit'];

/** The base of the pages that create and edit a pet: both have the same form. */
export abstract class NewPetView extends PageView<PetModel> {
  private readonly types = new PetTypes();
  private breeds!: Breeds;

  /** Loads the pet types, and the breeds of this pet's type. */
  protected async getPetType(): Promise<void> {
    const [breeds] = await Promise.all([breedsOf(this.model.get('pet_type')?.id), this.types.fetch()]);
    this.breeds = breeds;
  }

  /** Returns the data for the form's templates. */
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

  /** Starts the breed fields. Call it when the form is on the page. */
  protected startForm(): void {
    this.own(new BreedFields({ el: this.$('form'), breeds: this.breeds }));
  }

  protected birthdayError(fields: Attributes): string | undefined {
    const result = readBirthday(fields);
    return 'error' in result ? result.error : undefined;
  }

  /** Sends the form, and returns the pet as the service saved it. */
  protected async sendPet(fields: Attributes): Promise<Attributes> {
    const { data } = await this.model.save(petRequest(fields));
    await PetManager.refreshAfterChange(data.id);
    return data;
  }
}

import { Breeds } from '@/collections/breeds';
import { View, type ViewOptions } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { SuggestedList } from '@/views/SuggestedList';

const typeField = '#tessaron_form_petType';
const breedField = '#tessaron_form_breed';

interface Options extends ViewOptions {
  /** The breeds of the pet type that the form shows at first. */
  breeds: Breeds;
}

/** Loads the breeds of a pet type. Without a type, the list is empty. */
export async function breedsOf(type?: number): Promise<Breeds> {
  const breeds = new Breeds();
  breeds.petTypeId = type ?? null;
  if (type) await breeds.fetch();
  return breeds;
}

/**
 * The fields for the type and the breed of a pet: `this.own(new BreedFields({ el: this.$('form'), breeds }))`. For a
 * type with breeds, people select one from a list. For other types, they can type any text into the field inside
 * `.e-own-breed`.
 */
export class BreedFields extends View {
  private breeds: Breeds;
  private suggestions: SuggestedList;

  constructor({ breeds, ...options }: Options) {
    super(options);
    this.breeds = breeds;
    const container = this.$(breedField).closest('.w-suggestion');
    this.suggestions = this.own(new SuggestedList({ container, collection: breeds }));
    this.showBreedField(!this.hasType || breeds.length > 0);
  }

  override preinitialize(): void {
    this.events = {
      [`change ${typeField}`]: this.getBreeds,
      [`blur ${breedField}`]: this.settleBreed,
    };
  }

  private get hasType(): boolean {
    return this.$(typeField).val() !== '-1';
  }

  /** Loads the breeds of the selected type, and offers them. */
  private async getBreeds(): Promise<void> {
    const type = Number(this.$(typeField).val());
    this.$(`#tessaron_breed_id, ${breedField}`).val('');
    if (!this.hasType) return this.showBreedField(true);
    // If the breeds can't be loaded, people can type the breed.
    const breeds = await this.when(whileLoading(breedsOf(type))).catch(() => new Breeds());
    if (Number(this.$(typeField).val()) !== type) return;
    this.breeds = breeds;
    this.suggestions.setCollection(breeds);
    this.showBreedField(breeds.length > 0);
    if (breeds.length) this.$('#tessaron_form_custom_breed').val('');
  }

  private showBreedField(isListed: boolean): void {
    this.suggestions.$el.prop('hidden', !isListed);
    this.$(breedField).prop('disabled', !this.hasType);
    this.$('.e-own-breed').prop('hidden', isListed);
  }

  /**
   * Accepts only breeds from the list. Other text is replaced by the previous breed, so that people see what will be
   * saved.
   */
  private settleBreed(): void {
    const [text, id] = [this.$(breedField), this.$('#tessaron_breed_id')];
    const typed = String(text.val()).trim().toLowerCase();
    const named = this.breeds.find((breed) => breed.get('name').toLowerCase() === typed);
    if (named || !typed) id.val(named?.id ?? '');
    text.val(this.breeds.get(id.val() as string)?.get('name') ?? '');
  }
}

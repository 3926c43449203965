import { Breeds } from '@/collections/breeds';
import { View, type ViewOptions } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { SuggestedList } from '@/views/SuggestedList';

const kindField = '#tessaron_form_petType';
const breedField = '#tessaron_form_breed';

interface Options extends ViewOptions {
  /** Those of the kind that the form shows at first. */
  breeds: Breeds;
}

/** The breeds of a pet type; none without a type. */
export async function breedsOf(type?: number): Promise<Breeds> {
  const breeds = new Breeds();
  breeds.petTypeId = type ?? null;
  if (type) await breeds.fetch();
  return breeds;
}

/**
 * The kind and the breed in a pet form: `this.own(new BreedFields({ el: this.$('form'), breeds }))`. A kind that has breeds
 * offers them, any other has a free field, which stands in an `.e-own-breed`.
 */
export class BreedFields extends View {
  private breeds: Breeds;
  private suggestions: SuggestedList;

  constructor({ breeds, ...options }: Options) {
    super(options);
    this.breeds = breeds;
    const container = this.$(breedField).closest('.w-suggestion');
    this.suggestions = this.own(new SuggestedList({ container, collection: breeds }));
    this.showBreedField(!this.hasKind || breeds.length > 0);
  }

  override preinitialize(): void {
    this.events = {
      [`change ${kindField}`]: this.getBreeds,
      [`blur ${breedField}`]: this.settleBreed,
    };
  }

  private get hasKind(): boolean {
    return this.$(kindField).val() !== '-1';
  }

  /** Offers the breeds of the type just chosen. */
  private async getBreeds(): Promise<void> {
    const type = Number(this.$(kindField).val());
    this.$(`#tessaron_breed_id, ${breedField}`).val('');
    if (!this.hasKind) return this.showBreedField(true);
    // Whoever can't get the list may write the breed instead.
    const breeds = await this.when(whileLoading(breedsOf(type))).catch(() => new Breeds());
    if (Number(this.$(kindField).val()) !== type) return;
    this.breeds = breeds;
    this.suggestions.setCollection(breeds);
    this.showBreedField(breeds.length > 0);
    if (breeds.length) this.$('#tessaron_form_custom_breed').val('');
  }

  private showBreedField(isListed: boolean): void {
    this.suggestions.$el.prop('hidden', !isListed);
    this.$(breedField).prop('disabled', !this.hasKind);
    this.$('.e-own-breed').prop('hidden', isListed);
  }

  /** Only a listed breed counts: other words give way to the one picked before, so that people see what is saved. */
  private settleBreed(): void {
    const [text, id] = [this.$(breedField), this.$('#tessaron_breed_id')];
    const typed = String(text.val()).trim().toLowerCase();
    const named = this.breeds.find((breed) => breed.get('name').toLowerCase() === typed);
    if (named || !typed) id.val(named?.id ?? '');
    text.val(this.breeds.get(id.val() as string)?.get('name') ?? '');
  }
}

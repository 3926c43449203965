import { Breeds } from '@/collections/breeds';
import { type Model, ViewWith } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import partFailure from '@/views/partFailure.html?template';
import { AutoCompleteInputComponent } from '../autoCompleteInputComponent/AutoCompleteInputComponent';
import template from './questionnaireBreedWeightForm.html?template';

/** In pounds. A valid weight is greater than the minimum, and not greater than the maximum. */
export const MIN_WEIGHT = 0;
export const MAX_WEIGHT = 350;

interface Options {
  el: HTMLElement | JQuery;
  /** The pet type whose breeds people can select. */
  petTypeId: number | string;
  /** The breed that is selected at first: its name, or the `pgr_id` by which the food tool identifies it. */
  breed?: string | number;
  weight?: number | string;
  onFieldChange(change: JQuery.TriggeredEvent | string): void;
}

/** Asks for the breed and the weight of a pet. The fields appear when the list of breeds has been loaded. */
export class QuestionnaireBreedWeightFormComponent extends ViewWith<Options> {
  private breeds = new Breeds();
  private breedField?: AutoCompleteInputComponent;

  override preinitialize(): void {
    this.events = {
      'input .e-pet-weight': (event: JQuery.TriggeredEvent) => this.options.onFieldChange(event),
      'click .notice button': this.loadAgain,
    };
  }

  override render(): this {
    this.load();
    return this;
  }

  private loadAgain(): void {
    ErrorManager.clearBanner();
    this.load();
  }

  private async load(): Promise<void> {
    this.breeds.petTypeId = this.options.petTypeId;
    try {
      await this.when(whileLoading(this.breeds.fetch()));
    } catch {
      ErrorManager.renderModalError(t('global.error.unknown'));
      this.$el.html(partFailure({ text: t('partFailure.breeds') }));
      return;
    }
    this.$el.html(template());
    this.breedField = this.own(
      new AutoCompleteInputComponent({
        collection: this.breeds,
        renderElement: this.$('.e-auto-complete-input'),
        onFieldChange: this.options.onFieldChange,
      }),
    );
    this.breedField.$('input').attr('id', 'pet-breed');
    const { breed, weight } = this.options;
    this.$('.e-pet-weight').val(weight ?? '');
    const isKnown = ({ attributes: { name, pgr_id } }: Model) => [name, pgr_id].includes(breed);
    if (breed) this.breedField.val(this.breeds.find(isKnown)?.get('name'));
  }

  /** The selected breed. Undefined while the field doesn't contain the complete name of a breed. */
  get breed(): Model | undefined {
    return this.breeds.findWhere({ name: this.breedField?.getValue() });
  }

  /** Returns the id of the breed, and the weight as people have typed it. Returns null while there are no fields. */
  getFieldValue(): { breedId: number | null; weight: string } | null {
    if (!this.breedField) return null;
    return { breedId: this.breed?.get('id') ?? null, weight: String(this.$('.e-pet-weight').val()) };
  }

  isValid(): boolean {
    const value = this.getFieldValue();
    const weight = Number(value?.weight);
    return value?.breedId != null && weight > MIN_WEIGHT && weight <= MAX_WEIGHT;
  }
}

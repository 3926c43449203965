import type { Attributes, Collection, Model } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { isValidZipCode } from '@/lib/utilities';
import { PracticesCollection } from '@/shared/collections/PracticesCollection';
import { VetsPracticesCollection } from '@/shared/collections/VetsPracticesCollection';
import { VetPracticeModel } from '@/shared/models/VetPracticeModel';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { sendForm } from '@/views/forms';
import choices from './choices.html?template';
import dialog from './vetFormModal.html?template';

interface Data {
  /**
   * True for prescription food, which can also be prescribed by vets in Canada. The search then includes their clinics.
   */
  isFood: boolean;
  /** Receives the vet. The dialog closes when the promise resolves. */
  onSave(vet: Attributes): Promise<void>;
}

const steps = {
  clinic: '#rx__findVeterinarianClinic',
  vet: '#rx__findVeterinarian',
  newVet: '#rx__addVeterinarian',
};
type Step = keyof typeof steps;

const pageSize = 4;

/**
 * A dialog for finding the vet who has prescribed a product. Customers search for a clinic by zip code, and then select
 * a vet of this clinic. They can also enter a vet who isn't in the list.
 */
export class VetFormModal extends ModalComponent<Data> {
  private clinics!: PracticesCollection;
  private vets!: VetsPracticesCollection;
  private clinic?: Model;
  /** The step to which the form for a new vet returns. */
  private before: Step = 'clinic';

  override preinitialize(): void {
    this.template = dialog;
    this.events = {
      'submit .e-search-clinic': this.searchClinic,
      'submit .e-choose-clinic': this.openModalFindVet,
      'submit .e-choose-vet': this.saveSelectVet,
      'submit [name="formAddVet"]': this.saveVet,
      'click .e-more-clinics': () => this.showMore('clinic', this.clinics),
      'click .e-more-vets': () => this.showMore('vet', this.vets),
      'click .e-to-clinics': () => this.showStep('clinic'),
      'click .e-to-new-vet': () => this.openModalAddVet(),
      'click .e-back': () => this.showStep(this.before),
    };
  }

  override render(): this {
    super.render();
    this.clinics = new PracticesCollection();
    this.vets = new VetsPracticesCollection();
    return this.showStep('clinic');
  }

  private showStep(step: Step): this {
    for (const section of Object.values(steps)) this.$(section).prop('hidden', section !== steps[step]);
    const id = `${steps[step].slice(1)}-title`;
    this.$(steps[step]).find('.modal-title').attr({ id });
    this.$el.attr('aria-labelledby', id).trigger('focus');
    return this;
  }

  private searchClinic(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: ({ zip_code }) => ({
        zip_code: !isValidZipCode(zip_code.trim()) && t('vet-modal.provide-valid-zipcode'),
      }),
      send: ({ zip_code }) => {
        this.$('.e-clinics').empty();
        const country = this.data.isFood ? ['US', 'CA'] : ['US'];
        return this.clinics.search({
          data: { country, radius: 30, zip_code: zip_code.trim(), page: 1, limit: 10 },
        });
      },
      done: () => this.showList('clinic', this.clinics, t('vet-modal.no-clinics')),
    });
  }

  private openModalFindVet(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: ({ clinic }) => ({ clinic: !clinic && t('vet-modal.choose-clinic') }),
      send: ({ clinic }) => {
        this.clinic = this.clinics.get(clinic)!;
        return this.vets.searchByClinic(clinic);
      },
      done: () => {
        this.$('.e-clinic-name').text(this.clinic!.get('name'));
        this.showList('vet', this.vets, t('vet-modal.no-vets'));
        this.showStep('vet');
      },
    });
  }

  private saveSelectVet(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: ({ vet }) => ({ vet: !vet && t('vet-modal.choose-veterinary') }),
      send: ({ vet }) => {
        const { id, name } = this.clinic!.attributes;
        return this.data.onSave({ ...this.vets.get(vet)!.attributes, practice: { id, name } });
      },
      done: () => this.hide(),
    });
  }

  private openModalAddVet(): void {
    this.before = this.$(steps.vet).prop('hidden') ? 'clinic' : 'vet';
    this.showStep('newVet');
  }

  private saveVet(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: ({ clinic_name }) => ({
        clinic_name: !clinic_name.trim() && t('vet-modal.clinic-name-required'),
      }),
      send: async (fields) => {
        const vet = new VetPracticeModel(fields);
        await this.data.onSave({ ...fields, ...vet.parse(await vet.saveVet()) });
      },
      done: () => this.hide(),
    });
  }

  /** Shows the first results of a search. If there are none, shows the text `nothing`. */
  private showList(kind: 'clinic' | 'vet', list: Collection, nothing: string): void {
    this.$(`.e-${kind}s`).text(list.length ? '' : nothing);
    this.showMore(kind, list);
  }

  private showMore(kind: 'clinic' | 'vet', list: Collection): void {
    const shown = this.$(`[name="${kind}"]`).length;
    const more = list.slice(shown, shown + pageSize).map((model) => model.attributes);
    this.$(`.e-${kind}s`).append(choices({ kind, more }));
    this.$(`.e-more-${kind}s`).prop('hidden', shown + more.length >= list.length);
    if (shown) this.$(`[name="${kind}"]`).last()[0]?.scrollIntoView({ behavior: 'smooth' });
  }
}

import type { Instance } from 'flatpickr/dist/types/instance';
import { api, send } from '@/lib/api';
import { stringToDate } from '@/lib/dates';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { ErrorManager, type ErrorMeta } from '@/util/ErrorManager';
import { addDateField } from '@/views/dateField';
import { sendForm } from '@/views/forms';
import { WellnessPetSelectorComponent } from '../shared/components/wellnessPetSelectorComponent/WellnessPetSelectorComponent';
import logo from '../shared/logo.html?template';
import { WellnessPetCollection } from '../shared/WellnessPetCollection';
import type { WellnessPetModel } from '../shared/WellnessPetModel';
import { ClaimFormComponent } from './ClaimFormComponent';
import { serviceDateError } from './serviceDate';
import page from './submitClaim.html?template';
import './submitClaim.scss';

/** The page where a member claims the cost of a visit to the vet. */
export class SubmitClaimView extends PageView {
  private pets = new WellnessPetCollection();
  private pet!: WellnessPetModel;
  private form?: ClaimFormComponent;
  private picker?: Instance;
  /** The id of a claim that has been created, but still lacks photos. */
  private claimId?: number;

  override preinitialize(): void {
    this.className = 'submitClaim';
    this.events = {
      // When the app restores typed text, it also fills this hidden field. The click then shows the form of that pet.
      'change [name="pet"]': ({ currentTarget }) =>
        this.$(`.e-pet[data-id="${currentTarget.value}"]`).trigger('click'),
      'change [name="claim"]': ({ currentTarget }) => this.setClaim(Number(currentTarget.value)),
      'change .e-date': this.onDateSelect,
      'click .e-calendar': () => this.picker?.open(),
      'submit form': this.submitClaim,
    };
  }

  override async load(): Promise<void> {
    // Ties the id of a claim that lacks photos to this entry of the history, so that it doesn't get into a new claim.
    const { place } = app;
    if (!(await this.hasLoaded(this.pets.fetch()))) return;
    this.fill(page({ logo, place, petCount: this.pets.length, firstPet: this.pets.at(0)?.id }));
    if (!this.pets.length) return;
    this.own(
      new WellnessPetSelectorComponent({
        el: this.$('.petBadges'),
        collection: this.pets,
        onPetSelect: (pet) => this.onPetSelect(pet),
      }),
    ).render();
    this.picker = await addDateField(this, '.e-date', { format: 'm/d/y' });
  }

  /** Shows a new form for the chosen pet. The date of the visit stays. */
  private onPetSelect(pet: WellnessPetModel): void {
    if (pet === this.pet) return;
    this.pet = pet;
    this.$('[name="pet"]').val(pet.id);
    this.form?.remove();
    this.form = this.own(new ClaimFormComponent({ model: pet, onChange: () => this.checkSubmitButton() }));
    this.$('.submitClaim__form').append(this.form.render().el);
    this.showClaim();
    this.onDateSelect();
  }

  private get serviceDate(): Date | undefined {
    const date = this.picker ? this.picker.selectedDates[0] : stringToDate(String(this.$('.e-date').val()));
    return date instanceof Date ? date : undefined;
  }

  private onDateSelect(): void {
    const { serviceDate } = this;
    this.$('.e-date-error').text(
      serviceDate ? serviceDateError(serviceDate, this.pet.attributes as never) : '',
    );
    this.checkSubmitButton();
  }

  private isValid(): boolean {
    if (this.claimId) return this.form!.photos.isValid();
    return !!this.serviceDate && !this.$('.e-date-error').text() && this.form!.isValid();
  }

  private checkSubmitButton(): void {
    this.$('[type="submit"]').attr('aria-disabled', String(!this.isValid()));
  }

  private submitClaim(event: JQuery.TriggeredEvent): Promise<void> | undefined {
    if (!this.isValid()) {
      event.preventDefault();
      if (!this.serviceDate)
        this.$('.e-date-error').text(t('wellnessPlan.submitclaim.serviceCompleted.missing'));
      this.form!.explain();
      this.focusFirstError();
      return;
    }
    return sendForm(event, {
      send: () => this.sendClaim(),
      done: (id) => id && `/hollenby-pet-wellness-plan/thank-you/?id=${id}`,
      refused: showRefusal,
    });
  }

  private focusFirstError(): void {
    const errors = this.$('.field__error').filter((_index, message) => !!message.textContent);
    errors.first().closest('fieldset, .claimForm__photos').find(':input').first().trigger('focus');
  }

  /**
   * Sends the claim and its photos, and returns the claim's id. Returns undefined if a photo failed; the next try then
   * sends only the missing photos.
   */
  private async sendClaim(): Promise<number | undefined> {
    const { photos } = this.form!;
    photos.checkTypes();
    if (!this.claimId) {
      const stale = [api`/api/wellness/`];
      const { data } = await send(api`/api/wellness/planclaim.json`, this.claim, { json: true, stale });
      photos.forgetUploads();
      this.setClaim(data.id);
    }
    const id = this.claimId;
    try {
      await photos.uploadPictures(`/api/wellness/planclaim/${id}/images.json`);
    } catch {
      return;
    }
    this.setClaim(undefined);
    sessionStorage.setItem('sentClaim', String(id));
    return id;
  }

  /** Stores the id of a claim that lacks photos, also in a hidden field, which the app restores like typed text. */
  private setClaim(id?: number): void {
    this.claimId = id;
    this.$('[name="claim"]').val(id ?? '');
    this.showClaim();
  }

  /** While a claim lacks photos, disables all other fields, and says that the photos are missing. */
  private showClaim(): void {
    const { claimId: id } = this;
    this.$('.e-fact').prop('disabled', !!id);
    this.$('.e-photos-missing')
      .prop('hidden', !id)
      .find('span')
      .text(t('wellnessPlan.submitclaim.photosMissing', { id: String(id) }));
  }

  private get claim(): object {
    const date = this.serviceDate!;
    return {
      pet: this.pet.id,
      description: this.form!.getDescription(),
      service_date: { year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() },
      claimed_plan_services: this.form!.getSelectedServices(),
    };
  }
}

function showRefusal(meta?: ErrorMeta): void {
  const { service_date, claimed_plan_services } = meta?.errors ?? {};
  const [reason] = [
    ...ErrorManager.getError('', service_date).map(({ msg }) =>
      msg.replace('This value', 'The service date'),
    ),
    ...ErrorManager.getError('', claimed_plan_services).map(({ msg }) => msg),
    meta?.message ?? t('global.error.unknown'),
  ];
  ErrorManager.renderModalError(reason!);
}

import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { PracticeExpertsCollection } from '@/shared/collections/PracticeExpertsCollection';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { ChooseExpertItemComponent } from '../components/chooseExpertItemComponent/ChooseExpertItemComponent';
import page from './chooseExpert.html?template';
import '@/shared/views/petPickerComponent/petPicker.scss';

/** An owner picks an expert of the own practice, for a consultation or an appointment. */
export class ChooseExpertView extends PageView {
  private experts = new PracticeExpertsCollection({ practice: UserManager.getPractice()?.id });

  constructor(private flow?: string | number) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'click [role="checkbox"]': this.choose, 'click #save-expert-choose': this.save };
  }

  /** Someone without a practice, who typed this address, reads that there is nobody to choose. */
  override async load(): Promise<void> {
    const isKnown = UserManager.hasPractice();
    if (isKnown && !(await this.hasLoaded(this.experts.fetch({ reset: true })))) return;
    this.$content.html(page({ flow: this.flow, isEmpty: !this.experts.length }));
    this.$('#profileSelection').append(this.renderItems(this.experts, ChooseExpertItemComponent));
    const stored = this.entries.filter(({ dataset }) => dataset.expertId === String(this.record.expert));
    if (stored.length) this.mark(stored[0]);
    this.announce();
  }

  private get entries(): HTMLElement[] {
    return this.$('#profileSelection [role="checkbox"]').get();
  }

  /** Where the choice goes: the question on its way, or the appointment being booked. */
  private get storage(): [Storage, key: string] {
    return this.flow === 'question'
      ? [sessionStorage, 'pendingQuestion']
      : [localStorage, 'pendingappointment'];
  }

  private get record(): { expert?: number } {
    const [storage, key] = this.storage;
    return JSON.parse(storage.getItem(key) || '{}');
  }

  private choose({ currentTarget }: JQuery.TriggeredEvent): void {
    this.mark(currentTarget.classList.contains('active') ? undefined : currentTarget);
  }

  private mark(chosen?: HTMLElement): void {
    for (const entry of this.entries) {
      entry.classList.toggle('active', entry === chosen);
      entry.setAttribute('aria-checked', String(entry === chosen));
    }
  }

  private save(): void {
    ErrorManager.clearErrors();
    const id = this.entries.find(({ classList }) => classList.contains('active'))?.dataset.expertId;
    if (!id && this.flow !== 'appointment' && this.experts.length) {
      ErrorManager.renderModalError(t('experts-choose.error.noexpertselected'));
      return;
    }
    const [storage, key] = this.storage;
    // A request for an appointment begins here, whatever was booked or given up before.
    const record = this.flow === 'question' ? this.record : {};
    storage.setItem(key, JSON.stringify({ ...record, expert: id ? Number(id) : undefined }));
    if (this.flow === 'question') AskAVetNavigationHelper.nextStepFromChooseExpert();
    else if (this.flow === 'appointment') app.navigate('/appointment/date/');
  }
}

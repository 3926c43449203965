import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import {
  readPendingAppointment,
  storePendingAppointment,
} from '@/modules/appointments/shared/pendingAppointment';
import { PracticeExpertsCollection } from '@/shared/collections/PracticeExpertsCollection';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { extendPendingQuestion, readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { ChooseExpertItemComponent } from '../components/chooseExpertItemComponent/ChooseExpertItemComponent';
import page from './chooseExpert.html?template';
import '@/shared/views/petPickerComponent/petPicker.scss';

/** The page on which owners choose an expert of their practice, for a consultation or an appointment. */
export class ChooseExpertView extends PageView {
  private experts = new PracticeExpertsCollection({ practice: UserManager.getPractice()?.id });

  constructor(private flow?: string | number) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'click [role="checkbox"]': this.choose, 'click #save-expert-choose': this.save };
  }

  /** Owners without a practice get here only by typing the address. The page tells them that there are no experts. */
  override async load(): Promise<void> {
    const hasPractice = UserManager.hasPractice();
    if (hasPractice && !(await this.hasLoaded(this.experts.fetch({ reset: true })))) return;
    this.$content.html(page({ flow: this.flow, isEmpty: !this.experts.length }));
    this.$('#profileSelection').append(this.renderItems(this.experts, ChooseExpertItemComponent));
    const stored = this.entries.filter(({ dataset }) => dataset.expertId === String(this.record.expert));
    if (stored.length) this.mark(stored[0]);
    this.announce();
  }

  private get entries(): HTMLElement[] {
    return this.$('#profileSelection [role="checkbox"]').get();
  }

  /** The pending question or the pending appointment, which gets the chosen expert. */
  private get record(): { expert?: number } {
    return this.flow === 'question' ? readPendingQuestion() : readPendingAppointment();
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
    const expert = id ? Number(id) : undefined;
    if (this.flow === 'question') {
      extendPendingQuestion({ expert });
      AskAVetNavigationHelper.nextStepFromChooseExpert();
      return;
    }
    // Starts a new appointment, without the choices of an earlier booking.
    storePendingAppointment({ expert });
    if (this.flow === 'appointment') app.navigate('/appointment/date/');
  }
}

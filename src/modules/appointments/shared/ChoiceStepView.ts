import { get } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { ErrorManager } from '@/util/ErrorManager';
import { type BookingStep, stepAddress, stepAfter, stepsBar } from './bookingSteps';
import page from './choiceStep.html?template';
import {
  dropPendingAppointment,
  extendPendingAppointment,
  isPendingFor,
  type PendingAppointment,
  readPendingAppointment,
} from './pendingAppointment';
import './booking.scss';

interface Choice {
  id: number;
  name: string;
}

interface ChoiceStep {
  step: BookingStep;
  /** The id of the pet that needs the appointment, if the booking started from a pet. */
  pet?: string | number;
  title: string;
  /** The address from which the list is loaded. */
  address: string;
  query?: object;
  /** Returns the text that owners see for an entry of the list. */
  nameOf(record: Attributes): string;
  /** The notes that the owner has entered. If undefined, the step has no field for notes. */
  description?: string;
  /** True if a second tap on the selected entry doesn't deselect it. */
  staysChosen?: boolean;
  /** The id of the entry that the owner selected earlier, when the owner comes back to the step. */
  chosen?: number;
  /** The error message when no entry is selected. */
  missing: string;
  /** Returns the data that is added to the pending appointment. */
  toRecord(choice: Choice, description: string): PendingAppointment;
}

/** A step of a booking in which owners select one entry from a list. */
export class ChoiceStepView extends PageView {
  private choices: Choice[] = [];
  /** The choices of the earlier steps. Owners may come back to this step after they began to book for another pet. */
  private readonly booking = readPendingAppointment();

  constructor(private readonly options: ChoiceStep) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'change [name="choice"]': this.choose, 'submit form': this.save };
  }

  override async load(): Promise<void> {
    const { address, query, nameOf } = this.options;
    const request = get<Attributes[]>(address, query);
    if (!(await this.hasLoaded(request))) return;
    this.choices = (await request).map((record) => ({ id: record.id, name: nameOf(record) }));
    this.fill(page({ ...this.options, choices: this.choices, stepsBar }));
  }

  private choose({ target }: JQuery.TriggeredEvent): void {
    this.$('[name="choice"]').not(target).prop('checked', false);
  }

  private save(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    ErrorManager.clearErrors();
    const { step, pet, missing, toRecord } = this.options;
    const chosen = Number(this.$('[name="choice"]:checked').val());
    const choice = this.choices.find(({ id }) => id === chosen);
    if (!choice) {
      ErrorManager.renderModalError(missing);
      return;
    }
    if (!isPendingFor(pet)) dropPendingAppointment();
    extendPendingAppointment({
      ...this.booking,
      ...toRecord(choice, String(this.$('textarea').val() ?? '')),
    });
    app.navigate(stepAddress(stepAfter(step), pet));
  }
}

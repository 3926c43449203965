import { get } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { ErrorManager } from '@/util/ErrorManager';
import { type BookingStep, stepAddress, stepAfter, stepsBar } from './bookingSteps';
import page from './choiceStep.html?template';
import { extendPendingAppointment, type PendingAppointment } from './pendingAppointment';
import './booking.scss';

interface Choice {
  id: number;
  name: string;
}

interface ChoiceStep {
  step: BookingStep;
  /** The pet that the appointment is for, if any. */
  pet?: string | number;
  title: string;
  /** Where the list comes from. */
  address: string;
  query?: object;
  /** What people read of a record of the list. */
  nameOf(record: Attributes): string;
  /** What people added in their own words; without it they aren't asked for any. */
  description?: string;
  /** A tap on what is chosen keeps it; else it clears the choice. */
  staysChosen?: boolean;
  /** What was chosen before, when people come back to the step. */
  chosen?: number;
  /** Said when nothing is chosen. */
  missing: string;
  /** What the record of the booking gets. */
  toRecord(choice: Choice, description: string): PendingAppointment;
}

/** A step of the booking where people choose one of a list. */
export class ChoiceStepView extends PageView {
  private choices: Choice[] = [];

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
    extendPendingAppointment(toRecord(choice, String(this.$('textarea').val() ?? '')));
    app.navigate(stepAddress(stepAfter(step), pet));
  }
}

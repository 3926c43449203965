import type { Instance } from 'flatpickr/dist/types/instance';
import _ from 'underscore';
import { ReminderTypes } from '@/collections/reminderTypes';
import { api, send } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { DateManager } from '@/util/DateManager';
import { ErrorManager } from '@/util/ErrorManager';
import { PetManager } from '@/util/PetManager';
import { addDateField, dateTimeFields } from '@/views/dateField';
import { sendForm } from '@/views/forms';
import page from './newReminderTemplate.html?template';

/** How often a reminder repeats. The position in this list is the code that the service takes. */
const frequencies = ['once', 'daily', 'weekly', 'monthly', 'yearly'];

/** The page where an owner adds a reminder for a pet. */
export class NewReminderView extends PageView {
  private picker?: Instance;

  constructor(private readonly petId: string | number) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'click .e-calendar': () => this.picker?.open(), 'submit form': this.saveReminder };
  }

  override async load(): Promise<void> {
    const types = new ReminderTypes();
    if (!(await this.hasLoaded(types.fetch()))) return;
    const due = dateTimeFields({
      label: 'Reminder',
      date: `${t('reminder-form.date')} *`,
      time: `${t('reminder-form.time')} *`,
      minutes: _.range(60),
    });
    this.fill(page({ types: types.toJSON(), frequencies, due }));
    this.picker = await addDateField(this, '#tessaron_form_date');
  }

  private dueDate(): Date | null {
    return DateManager.getDateTime(this.el, this.picker);
  }

  /** Returns the errors by field, in the order of the form. */
  private errorsOf(fields: Attributes): Record<string, string | false> {
    const { type, description, howOften, tessaron_form_date: day, tessaron_form_time: time } = fields;
    const isPast = this.dueDate()! <= new Date();
    return {
      type: type === '-1' && 'Please provide reminder type.',
      description: !description && 'Please provide reminder title.',
      date: day ? isPast && 'You must choose a later date. ' : 'You must choose a date.',
      time: time === '' && 'You must choose a time.',
      howOften: howOften === '-1' && 'Please provide reminder frequency.',
    };
  }

  saveReminder(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: (fields) => this.errorsOf(fields),
      send: ({ type, description, howOften, enabled, notes }) => {
        const reminder = {
          type: Number(type),
          description,
          date_due: this.dueDate()!.toISOString(),
          how_often: Number(howOften),
          enabled: Number(enabled),
          ...(notes && { notes }),
        };
        const stale = PetManager.addressesWith(this.petId);
        return send(api`/api/pets/${this.petId}/reminders.json`, reminder, { json: true, stale });
      },
      done: ({ data }) => {
        ErrorManager.renderModalSuccess('Thank you! Your reminder has been created');
        return `/reminder/?id=${encodeURIComponent(data.id)}`;
      },
    });
  }
}

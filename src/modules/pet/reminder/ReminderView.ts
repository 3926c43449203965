import { Brindlo } from '@/brindlo';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import type { Reminder } from '@/models/reminder';
import petBlock from '@/modules/medical/shared/recordPet.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { ConfirmModal } from '@/views/ConfirmModal';
import { succeeds } from '@/views/forms';
import { changeNotice } from './changeNotice';
import deleteReminder from './deleteReminderTemplate.html?template';
import page from './reminderTemplate.html?template';
import '@/modules/medical/shared/records.scss';

/** The page of a reminder. Owners switch its notification on and off, and can delete it unless a practice added it. */
export class ReminderView extends PageView<Reminder> {
  override preinitialize(): void {
    this.events = {
      'change #enableReminder': this.changeReminderNotification,
      'click .e-delete-request': this.showDeleteReminderModal,
    };
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.model.fetch()))) return;
    const isOwner = UserManager.getKind() === 'users';
    const practice = this.model.get('practice')?.name;
    this.fill(
      page({
        ...this.model.for_template(),
        isOwner,
        practiceName: practice,
        petBlock,
        addBreakLines: Brindlo.addBreakLines,
      }),
    );
  }

  changeReminderNotification(event: JQuery.TriggeredEvent): Promise<void> {
    return changeNotice(this, event, this.model);
  }

  showDeleteReminderModal(): void {
    ConfirmModal.confirm(() => this.deleteReminderRequest(), {
      template: deleteReminder,
      modalId: '#deleteReminder',
    });
  }

  async deleteReminderRequest(): Promise<void> {
    if (!(await succeeds(this, this.model.delete()))) return;
    app.navigate(`/pet/profile/?id=${encodeURIComponent(this.model.get('pet').id)}`, { replace: true });
    ErrorManager.renderModalSuccess(t('reminder.delete.success'));
  }
}

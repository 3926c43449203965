import { api, send } from '@/lib/api';
import { t } from '@/lib/phrases';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import dialog from './inviteVet.html?template';

/** A dialog in which owners invite a vet who doesn't use Brindlo yet. */
export class InviteVetModal extends ModalComponent {
  override preinitialize(): void {
    this.template = dialog;
    this.events = { submit: this.sendPracticeInvitation };
  }

  sendPracticeInvitation(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: (fields) => send(api`/api/practices/invite.json`, fields),
      done: () => {
        this.hide();
        ErrorManager.renderModalSuccess(t('practices-invite-modal.success'));
      },
    });
  }
}

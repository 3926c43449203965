import { t } from '@/lib/phrases';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import rejectReasons from '@/templates/modal/rejectReasons.html?template';
import { ErrorManager } from '@/util/ErrorManager';

/** Asks an expert why they reject a consultation. */
export class RejectReasonsModal extends ModalComponent<{ onSubmitReject(reason: string): void }> {
  override preinitialize(): void {
    this.template = rejectReasons;
    this.events = { submit: this.onSubmit, 'focus [name="other-reason"]': this.chooseOther };
  }

  chooseOther(): void {
    this.$('[value="other"]').prop('checked', true);
  }

  onSubmit(event: JQuery.Event): void {
    event.preventDefault();
    const chosen = String(this.$('[name="reject-reasons"]:checked').val());
    const reason = chosen === 'other' ? String(this.$('[name="other-reason"]').val()).trim() : chosen;
    if (!reason) {
      ErrorManager.renderModalError(t('expert-reject-modal.error'));
      return;
    }
    this.hide();
    this.data.onSubmitReject(reason);
  }
}

import { t } from '@/lib/phrases';
import type { Prescription } from '@/models/prescription';
import { RecordNoteView } from '@/modules/medical/shared/RecordNoteView';
import blocks from './prescriptionTemplate.html?template';
import { RefillModal } from './RefillModal';

/** A prescription, and the way to have it filled again. */
export class PrescriptionView extends RecordNoteView<Prescription> {
  override preinitialize(): void {
    this.template = blocks;
    this.events = { 'click .e-refill-request': this.showNewRefillModal };
  }

  protected override head() {
    const date = this.model.get('issued_date');
    return { date, category: 'Prescription', petTitle: t('prescription.pet.details.title') };
  }

  showNewRefillModal(): void {
    new RefillModal({ prescription: this.model }).show();
  }
}

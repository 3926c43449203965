import { t } from '@/lib/phrases';
import type { Prescription } from '@/models/prescription';
import { RecordNoteView } from '@/modules/medical/shared/RecordNoteView';
import blocks from './prescriptionTemplate.html?template';
import { RefillModal } from './RefillModal';

/** The page of a prescription, where owners can ask for a refill. */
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

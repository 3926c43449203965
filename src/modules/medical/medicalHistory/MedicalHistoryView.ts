import { t } from '@/lib/phrases';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { RecordNoteView } from '../shared/RecordNoteView';
import blocks from './medicalHistoryTemplate.html?template';

export class MedicalHistoryView extends RecordNoteView {
  override preinitialize(): void {
    this.template = (data) => blocks({ ...data, entryPage: AskAVetNavigationHelper.getEntryPage() });
  }

  protected override head() {
    const { history_date, type } = this.model.attributes;
    return { date: history_date, category: type, petTitle: t('medical-history.pet.details.title') };
  }
}
